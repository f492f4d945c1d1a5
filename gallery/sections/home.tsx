import { Body16, type BottomModalHandle, ButtonV2, spacing } from '@tornelo/tornelo-ui';
import { useRef, useState } from 'react';
import { Image } from 'react-native';
import { CATEGORIES_COVER } from '../../categories/covers';
import { JobInfosItem } from '../../components/cards/JobInfosItem';
import { ListJobber } from '../../components/cards/ListJobber';
import { NoFirstOffer, NoWaitingOffer } from '../../components/cards/noOffers';
import { TextBanner } from '../../components/home/TextBanner';
import { HomeRecurrent } from '../../components/home/tiles/HomeRecurrent';
import { JobberAgainstTime } from '../../components/notices/JobberAgainstTime';
import { ListTitle } from '../../components/page/ListTitle';
import { GuaranteeModal } from '../../components/sheets/GuaranteeModal';
import { ProgressLarge } from '../../components/vip/ProgressLarge';
import { VipBadge } from '../../components/vip/VipBadge';
import { VipStatusBadge } from '../../components/vip/VipStatusBadge';

const nothing = () => {};
const Garden = (size: { width: number; height: number }) => <Image source={CATEGORIES_COVER[21]} style={size} />;

const Guarantees = () => {
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <ButtonV2.Small title="Les garanties" onPress={() => sheet.current?.open()} />
      <GuaranteeModal ref={sheet} />
    </>
  );
};

const Progress = () => {
  const [percent, setPercent] = useState(0);
  return (
    <>
      <ProgressLarge percent={percent} rightText="Jusqu’au 31 déc." containerStyle={{ margin: spacing.m }} />
      <ButtonV2.Small title="Avancer" onPress={() => setPercent((percent + 20) % 120)} />
    </>
  );
};

export const home = {
  HomeRecurrent: (
    <HomeRecurrent
      jobTitle="Tondre la pelouse"
      date="2026-06-12"
      width={320}
      categoryId={2001}
      information={[
        { key: 'Surface', value: '80 m²' },
        { key: 'Tondeuse', value: 'sur place' },
        { key: 'Déchets', value: 'à emporter' },
      ]}
      onPress={nothing}
    />
  ),
  TextBanner: <TextBanner cover={Garden} title="C’est le printemps" subtitle="Tous au jardin !" />,
  'ListJobber, unavailable': <ListJobber firstName="Karim" rate={4.8} nbRates={31} price={64} isPro unavailable />,
  'JobInfosItem, to modify': <JobInfosItem icon="calendar" title="Samedi 13 avril" canModify onPress={nothing} />,
  'JobInfosItem, canceled': <JobInfosItem icon="clock" title="2h30" canceled />,
  NoFirstOffer: <NoFirstOffer averageTimeToFirstOffer="12 minutes" jobCity="Lyon" />,
  NoWaitingOffer: <NoWaitingOffer />,
  ProgressLarge: <Progress />,
  VipStatusBadge: <VipStatusBadge />,
  VipBadge: <VipBadge title="Membre VIP" />,
  ListTitle: <ListTitle LeftComponent={<Body16>Votre compte</Body16>} RightComponent={<VipStatusBadge />} />,
  JobberAgainstTime: <JobberAgainstTime />,
  GuaranteeModal: <Guarantees />,
};
