import { Body16 } from '@tornelo/tornelo-ui';
import { Image } from 'react-native';
import { CATEGORIES_COVER } from '../../categories/covers';
import { JobInfosItem } from '../../components/cards/JobInfosItem';
import { ListJobber } from '../../components/cards/ListJobber';
import { NoFirstOffer, NoWaitingOffer } from '../../components/cards/noOffers';
import { TextBanner } from '../../components/home/TextBanner';
import { HomeRecurrent } from '../../components/home/tiles/HomeRecurrent';
import { JobberAgainstTime } from '../../components/notices/JobberAgainstTime';
import { ListTitle } from '../../components/page/ListTitle';
import { VipBadge } from '../../components/vip/VipBadge';
import { VipStatusBadge } from '../../components/vip/VipStatusBadge';

const nothing = () => {};
const Garden = (size: { width: number; height: number }) => <Image source={CATEGORIES_COVER[21]} style={size} />;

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
  VipBadge: <VipBadge title="Membre VIP" />,
  ListTitle: <ListTitle LeftComponent={<Body16>Votre compte</Body16>} RightComponent={<VipStatusBadge />} />,
  JobberAgainstTime: <JobberAgainstTime />,
};
