import {
  AnimatedFlowContainer,
  Body16,
  Button,
  ButtonV2,
  Card,
  colors,
  Header,
  LargeHeader,
  List,
  NewHeader,
  Progress,
  RoundButton,
  ScrollableContainer,
  ScrollPanel,
  spacing,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Box } from '../Box';
import { julie, rose } from '../pictures';

const press = () => {};
const long = 'Réservation de Jean-Christophe pour un montage de meuble';

const Page = ({ children }: { children: ReactNode }) => (
  <View style={{ height: 480, borderWidth: 1, borderColor: colors.gray100 }}>{children}</View>
);
const rows = Array.from({ length: 14 }, (_, row) => `Ligne ${row + 1}`).map((title) => (
  <List.Compact key={title} title={title} divider />
));
const Help = () => <Button type="link" titleColor="primary500" title="Aide" onPress={press} />;

const MovingFlow = () => {
  const [percent, setPercent] = useState(20);
  return (
    <>
      <NewHeader.Flow percent={percent} lastPercent={10} goBack={() => setPercent(percent - 20)} close={press} />
      <Box>
        <ButtonV2.Small title="Continuer" onPress={() => setPercent(percent + 20)} />
      </Box>
    </>
  );
};

export const headers = {
  Header: <Header title="Mes informations" goBack={press} />,
  'Header, long title': <Header title={long} isPro goBack={press} icon="info-circle" onPress={press} />,
  'Header, right component and icon': (
    <Header title={long} goBack={press} CustomRightButton={Help} icon="bell" notifications={3} onPress={press} />
  ),
  'Header, no arrow': <Header title="Calculer le temps" showLeftArrow={false} icon="times" onPress={press} />,
  'Header, PRO and turned arrow': <Header title="Paul M." isPro goBack={press} rotateLeftButton="-90deg" />,
  'Header, chat': (
    <Header
      isChat
      goBack={press}
      title="Jean, Marie"
      subTitle="Montage de meuble"
      avatar={[rose, julie]}
      icon="phone"
    />
  ),
  'Header, long chat': (
    <Header isChat goBack={press} title={long} subTitle={`${long}, samedi 12 à 14h30`} onTitlePress={press} />
  ),
  LargeHeader: (
    <LargeHeader title="Mes demandes en cours" icon="bell" notifications={2} isVip VipBadge={Help} onPress={press} />
  ),
  'NewHeader.Flow': <MovingFlow />,
  'NewHeader.Flow, title': (
    <NewHeader.Flow percent={60} lastPercent={60} goBack={press} title="Quand avez-vous besoin d'aide ?" />
  ),
  'NewHeader.Large': (
    <NewHeader.Large
      title="Discussions"
      RightComponent={<RoundButton icon="bell" notifications={4} onPress={press} />}
    />
  ),
  Progress: (
    <Box>
      {[0, 33, 100].map((percent) => (
        <Progress key={percent} percent={percent} lastPercent={percent} width={240} />
      ))}
    </Box>
  ),
  ScrollableContainer: (
    <Page>
      <ScrollableContainer
        title="Notifications"
        goBack={press}
        override={{ Header: { CustomRightButton: Help } }}
        BottomComponent={<ButtonV2.Large block title="Enregistrer" containerStyle={{ margin: spacing.m }} />}
      >
        {rows}
      </ScrollableContainer>
    </Page>
  ),
  'ScrollableContainer, flow': (
    <Page>
      <ScrollableContainer type="flow" percent={40} lastPercent={20} title={long} goBack={press}>
        {rows}
      </ScrollableContainer>
    </Page>
  ),
  ScrollPanel: (
    <Page>
      <ScrollPanel
        navigation={{ goBack: press }}
        title="Gagnez 5% du montant dépensé par vos amis, à vie."
        override={{ Header: { icon: 'question-circle', onPress: press } }}
        TopComponent={<View style={{ height: 260, backgroundColor: colors.primary200 }} />}
      >
        {rows}
      </ScrollPanel>
    </Page>
  ),
  Card: (
    <View style={{ gap: spacing.m }}>
      <Card>
        <Body16 style={{ padding: spacing.m }}>Avec ombre</Body16>
      </Card>
      <Card noShadow containerStyle={{ backgroundColor: colors.gray50 }}>
        <Body16 style={{ padding: spacing.m }}>Sans ombre</Body16>
      </Card>
    </View>
  ),
  AnimatedFlowContainer: (
    <AnimatedFlowContainer reverse>
      <Box>
        <Body16>Entre par la gauche</Body16>
      </Box>
    </AnimatedFlowContainer>
  ),
};
