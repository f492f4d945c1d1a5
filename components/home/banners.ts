import { type ColorName, Localizer, openURL } from '@tornelo/tornelo-ui';
import type { ImageSourcePropType } from 'react-native';
import cesuCover from '../../assets/home/cesuBanner.png';
import firstTimeCover from '../../assets/home/firstTimeBanner.png';
import movingBoxesCover from '../../assets/home/movingBoxes.png';
import referralCover from '../../assets/home/referralBanner.png';
import socialMediaCover from '../../assets/home/socialMediaBanner.png';
import taxesCover from '../../assets/home/taxesBanner.png';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import { EVENTS, type EventName, logEvent } from '../../services/reports/analytics';
import { settings, sitePage } from '../../services/settings';
import type { CoverBannerKey, PriorityBannerKey } from './homeConfig';

export interface Banner {
  cover: ImageSourcePropType;
  backgroundColor: ColorName;
  textColor: ColorName;
  title: string;
  subtitle: string;
  buttonTitle?: string;
  onPress?: () => void;
  type?: 'small' | 'large';
  /** Called once, when the banner first shows. */
  onMount?: () => void;
}

/** The same figure in every currency. */
const SHARING_REWARD = 5;
const MOVING_KITS = '15-kits-de-demenagement?utm_source=kavoro&utm_medium=banner&utm_campaign=website_2023';

const logged = (event: EventName, open: () => void) => () => {
  void logEvent(event);
  open();
};

export const getBanners = (): Record<CoverBannerKey, Banner> => {
  const reward = Localizer.toSmartCurrency(SHARING_REWARD);
  return {
    cesu: {
      cover: cesuCover,
      backgroundColor: 'turquoise800',
      textColor: 'white',
      title: 'Payez en tickets CESU',
      subtitle: 'Dématérialisez vos tickets CESU et réservez des services à domicile.',
      buttonTitle: 'Scanner mes tickets CESU',
      onPress: logged(EVENTS.press_home_cesu, () => navigate('AddCESU')),
    },
    taxes: {
      cover: taxesCover,
      backgroundColor: 'brown50',
      textColor: 'gray900',
      title: '50 % remboursés, ça vous dit ?',
      subtitle: 'Gagnez du temps et de l’argent avec le crédit d’impôt.',
      buttonTitle: 'Découvrir',
      onPress: logged(EVENTS.press_home_tax_credit, () => navigate('WebView', { url: sitePage('fr', 'credit-impot') })),
    },
    share_on_social_networks: {
      cover: socialMediaCover,
      backgroundColor: 'purple500',
      textColor: 'white',
      title: `Gagnez ${reward} en likant Kavoro !`,
      subtitle: `Partagez votre expérience pour recevoir ${reward}.`,
      buttonTitle: `Partager et gagner ${reward}`,
      onPress: logged(EVENTS.press_home_influencer_banner, () => navigate('InfluencerInformation')),
    },
    first_time: {
      cover: firstTimeCover,
      backgroundColor: 'primary700',
      textColor: 'white',
      title: "C'est votre première fois ?",
      subtitle: 'Découvrez tout ce que Kavoro peut faire pour vous',
      buttonTitle: 'Découvrir Kavoro',
      onPress: logged(EVENTS.press_home_first_time_banner, () =>
        navigate('WebView', { url: `${settings.INFORMATION_SITE_URL}/ce-que-vous-devez-savoir` }),
      ),
    },
    referral: {
      cover: referralCover,
      backgroundColor: 'turquoise700',
      textColor: 'white',
      title: t('menu.shareKavoroSubtitle'),
      subtitle: t('covers.referral.subtitle'),
      buttonTitle: t('common.discover'),
      onPress: logged(EVENTS.press_home_referral, () => navigate('ShareKavoroToFriend')),
    },
  };
};

export const getPriorityBanners = (): Record<PriorityBannerKey, Banner> => ({
  moving_boxes: {
    type: 'small',
    cover: movingBoxesCover,
    backgroundColor: 'brown500',
    textColor: 'white',
    title: 'Kits de déménagement',
    subtitle: "Prêt à déménager ? N'oubliez pas les cartons !",
    onMount: () => void logEvent(EVENTS.moving_boxes_visible),
    onPress: logged(EVENTS.moving_boxes_press, () => openURL(`${settings.BOX_SHOP_URL}/${MOVING_KITS}`)),
  },
});
