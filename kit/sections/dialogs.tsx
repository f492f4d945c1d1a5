import {
  Body16,
  Button,
  colors,
  H3,
  Icon,
  InfosModal,
  LargeHeaderFlow,
  Modal,
  type PagerPage,
  Swiper,
  type SwiperHandle,
  SwiperV2,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';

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
    <View style={{ gap: 8, padding: 16 }}>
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
    </View>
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
      <Button title={`Précédent (${index + 1}/3)`} onPress={() => swiper.current?.snapToPrev()} />
      <Button title="Page suivante" onPress={() => swiper.current?.snapToNext()} />
    </View>
  );
};

export const dialogs: Record<string, ReactNode> = {
  'InfosModal, Modal.MajInformation': <Dialogs />,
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
