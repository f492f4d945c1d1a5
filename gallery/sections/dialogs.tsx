import {
  Body16,
  Button,
  ButtonV2,
  colors,
  H3,
  Icon,
  InfosModal,
  LargeHeaderFlow,
  Modal,
  openURL,
  type PagerPage,
  Swiper,
  type SwiperHandle,
  SwiperV2,
  showDialog,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { Box } from '../Box';

const text = 'Décrivez votre besoin, recevez des offres de prestataires près de chez vous et choisissez le bon.';

const Picture = () => <Icon name="home" customSize={120} color="primary500" />;

const pages: PagerPage[] = ['Publiez', 'Choisissez', 'Notez'].map((title, index, all) => ({
  image: Picture,
  content: () => (
    <>
      <H3>{title}</H3>
      <Body16>{text}</Body16>
    </>
  ),
  override: {
    CoverContainer: { backgroundColor: colors.lightPrimary, alignItems: 'center', justifyContent: 'center' },
  },
  buttonTitle: index === all.length - 1 ? 'Terminer' : 'Suivant',
}));

const Dialogs = () => {
  const [shown, show] = useState<'infos' | 'ask' | 'news'>();
  const hide = () => show(undefined);
  return (
    <Box>
      <Button title="Expliquer" onPress={() => show('infos')} />
      <Button title="Demander" onPress={() => show('ask')} />
      <Button title="Nouveautés" onPress={() => show('news')} />
      <InfosModal
        visible={shown === 'infos'}
        title="Pourquoi une adresse ?"
        description={text}
        buttonTitle="Compris"
        onPress={hide}
        closeModal={hide}
      />
      <InfosModal
        visible={shown === 'ask'}
        title="Supprimer la demande ?"
        description="Les offres reçues seront perdues."
        dontAskAnymore
        dontAskAnymoreKey="kitDontAsk"
        cancelTitle="Annuler"
        onCancelPress={hide}
        buttonTitle="Supprimer"
        buttonColor="danger"
        onPress={hide}
        closeModal={hide}
      />
      <Modal.MajInformation visible={shown === 'news'} data={{ config: pages }} onClose={hide} onComplete={hide} />
    </Box>
  );
};

const Carousel = () => {
  const swiper = useRef<SwiperHandle>(null);
  const [index, setIndex] = useState(0);
  return (
    <View style={{ height: 760 }}>
      <Swiper
        forwardedRef={swiper}
        onIndexChanged={setIndex}
        pages={['Réservez', 'Échangez', 'Payez'].map((title) => ({ image: <Picture />, title, text }))}
      />
      <Box row>
        <ButtonV2.Small title="Précédent" onPress={() => swiper.current?.snapToPrev()} />
        <ButtonV2.Small title="Suivant" onPress={() => swiper.current?.snapToNext()} />
        <Body16>{index + 1}/3</Body16>
      </Box>
    </View>
  );
};

export const dialogs: Record<string, ReactNode> = {
  'InfosModal, Modal.MajInformation': <Dialogs />,
  'showDialog, openURL': (
    <Box>
      <Button
        title="Deux messages"
        onPress={() => {
          showDialog({ title: 'Code incorrect', message: 'Vérifiez les 26 chiffres de votre ticket, puis réessayez.' });
          showDialog({ title: 'Et un deuxième message' });
        }}
      />
      <Button title="Lien refusé" onPress={() => openURL('javascript:alert(1)')} />
    </Box>
  ),
  LargeHeaderFlow: (
    <LargeHeaderFlow
      title="Déplacer la date"
      subtitle="Sélectionnez une nouvelle date et heure"
      rightIcon="shield-check-solid"
      rightIconColor="success"
      onRightIconPress={() => {}}
      goBack={() => {}}
      close={() => {}}
      showStepper
      stepPercent={50}
    />
  ),
  Swiper: <Carousel />,
  'SwiperV2.Common': (
    <View style={{ height: 700 }}>
      <SwiperV2.Common pages={pages} onClose={() => {}} onComplete={() => {}} />
    </View>
  ),
  'SwiperV2.Common, one page': (
    <View style={{ height: 600 }}>
      <SwiperV2.Common pages={pages.slice(2)} closable={false} onComplete={() => {}} />
    </View>
  ),
};
