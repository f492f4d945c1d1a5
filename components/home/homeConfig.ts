import type { IconName } from '@tornelo/tornelo-ui';
import type { EVENTS } from '../../services/reports/analytics';
import type { GuaranteeType } from '../../services/routeParams/home';
import type { BannerKey } from '../../store/actions/home';

export type PriorityBannerKey = Extract<BannerKey, 'moving_boxes'>;
export type CoverBannerKey = Exclude<BannerKey, PriorityBannerKey>;

export type HomeBlockConfig =
  | { type: 'search' | 'continue' | 'vip' | 'reminder' | 'cross' | 'recurrent' | 'popular' }
  | { type: 'priority_banners'; priority_banners: PriorityBannerKey[] }
  | { type: 'universe'; categories: number[] }
  | { type: 'banners'; banners: CoverBannerKey[] }
  | { type: 'guarantees'; guarantees: GuaranteeType[] };

/** The home page from top to bottom. The server switches banners on and off, but their order is this one. */
export const getHomeConfig = (): HomeBlockConfig[] => [
  { type: 'search' },
  { type: 'continue' },
  { type: 'vip' },
  { type: 'reminder' },
  { type: 'priority_banners', priority_banners: ['moving_boxes'] },
  { type: 'cross' },
  { type: 'recurrent' },
  { type: 'universe', categories: [20, 21, 22, 23, 24, 25, 26, 28, 29] },
  { type: 'popular' },
  { type: 'banners', banners: ['referral', 'first_time', 'taxes', 'cesu', 'share_on_social_networks'] },
  { type: 'guarantees', guarantees: Object.keys(getGuarantees()) as GuaranteeType[] },
];

interface Guarantee {
  title: string;
  subtitle: string;
  icon: IconName;
  event: keyof typeof EVENTS;
}

export const getGuarantees = (): Record<GuaranteeType, Guarantee> => ({
  phone_assistance: {
    title: 'Assistance téléphonique',
    subtitle: '6 jours sur 7 de 9h à 19h',
    icon: 'phone',
    event: 'press_home_trust_assistance',
  },
  verified_profile: {
    title: 'Tous les profils vérifiés',
    subtitle: 'Nous contrôlons qui vient chez vous',
    icon: 'shield-check-solid',
    event: 'press_home_trust_profile',
  },
  good_remuneration: {
    title: 'Rémunération juste',
    subtitle: 'Nous favorisons les meilleurs tarifs',
    icon: 'thumb-up-solid',
    event: 'press_home_trust_pricing',
  },
  assurance: {
    title: 'Services assurés',
    subtitle: 'Assurance complète sans franchise',
    icon: 'umbrella',
    event: 'press_home_trust_insurance',
  },
  protection_or_cancellation: {
    title: 'Protection annulation',
    subtitle: 'Accompagnement en cas d’imprévu',
    icon: 'phone',
    event: 'press_home_trust_cancellation',
  },
  secure_payment: {
    title: 'Paiements sécurisés',
    subtitle: 'Transactions protégées 100% en ligne',
    icon: 'wallet',
    event: 'press_home_trust_payments',
  },
});

export interface EligibleCesuCategory {
  id: number;
  /** The universe that the tile shows. */
  cat_id: number;
  description: string | null;
}

/** What CESU vouchers can pay for. */
export const getEligibleCesu = (): EligibleCesuCategory[] => [
  { id: 1026, cat_id: 20, description: null },
  { id: 1011, cat_id: 21, description: null },
  { id: 4001, cat_id: 23, description: null },
  { id: 9001, cat_id: 28, description: null },
  { id: 29, cat_id: 29, description: null },
  { id: 2015, cat_id: 25, description: null },
];
