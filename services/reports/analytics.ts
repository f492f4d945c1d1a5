import { storedValue } from '@tornelo/tornelo-ui';
import { identify, sendEvent } from '../platform/analytics';
import { platformName } from '../platform/platformName';
import { settings } from '../settings';

/** The analytics event names. Misspelt ones stay: existing reports rely on them. */
export const EVENTS = {
  signup: 'signup',
  new_kavoro_direct_subscription: 'new_kavoro_direct_subscription',
  vip_status: 'vip_status',
  notLoggedContinue: 'not_logged_continue',
  notLoggedImJobber: 'not_logged_im_jobber',

  press_nav_plus_button: 'press_nav_plus_button',

  press_home_search_bar: 'press_home_search_bar',
  press_home_notification_button: 'press_home_notification_button',
  press_home_first_time_banner: 'press_home_first_time_banner',
  press_home_babysitting_banner: 'press_home_first_time_banner',
  press_home_christmas_banner: 'press_home_christmas_banner',
  press_home_cesu: 'press_home_cesu',
  press_home_tutoring_first_job_banner: 'press_home_tutoring_first_job_banner',
  press_home_influencer_banner: 'press_home_influencer_banner',
  press_home_marketing_march_1_banner: 'press_home_marketing_march_1_banner',
  press_home_marketing_march_2_banner: 'press_home_marketing_march_2_banner',
  press_home_marketing_march_3_banner: 'press_home_marketing_march_3_banner',
  press_home_marketing_march_4_banner: 'press_home_marketing_march_4_banner',
  press_home_marketing_march_5_banner: 'press_home_marketing_march_5_banner',
  press_home_marketing_march_6_banner: 'press_home_marketing_march_6_banner',
  press_home_kavoro_direct_relation_banner: 'press_home_kavoro_direct_relation_banner',
  press_home_kavoro_direct_new_banner: 'press_home_kavoro_direct_new_banner',
  press_home_rc_nov_2021_banner: 'press_home_rc_nov_2021_banner',
  press_home_vip_banner: 'press_home_vip_banner',
  press_home_popular_category: 'press_home_popular_category',
  press_home_other_category: 'press_home_other_category',
  press_home_recurrent_category: 'press_home_recurrent_category',
  press_home_reminder: 'press_home_reminder',
  press_home_referral: 'press_home_referral',
  press_home_tax_credit: 'press_home_tax_credit',
  press_home_trust_assistance: 'press_home_trust_assistance',
  press_home_trust_profile: 'press_home_trust_profile',
  press_home_trust_pricing: 'press_home_tust_pricing',
  press_home_trust_insurance: 'press_home_trust_insurance',
  press_home_trust_cancellation: 'press_home_trust_cancellation',
  press_home_trust_payments: 'press_home_trust_payments',
  openSearchBar: 'open_search_bar',
  hideCesuBanner: 'hide_cesu_banner',
  cesuInformationTiming: 'cesu_information_timing',

  press_menu_become_jobber: 'press_menu_become_jobber',
  press_menu_help_center: 'press_menu_help_center',
  press_menu_insurance: 'press_menu_insurance',
  press_menu_trust_and_security: 'press_menu_trust_and_security',
  press_menu_tax_credit: 'press_menu_tax_credit',
  press_menu_cgv: 'press_menu_cgv',
  press_menu_personal_information: 'press_menu_personal_information',
  press_menu_wallet: 'press_menu_wallet',
  press_menu_cesu_tickets: 'press_menu_cesu_tickets',
  press_menu_society: 'press_menu_society',
  press_menu_tax_certificates: 'press_menu_tax_certificates',
  press_menu_notifications: 'press_menu_notifications',
  press_menu_gift_card: 'press_menu_gift_card',
  press_menu_kavoro_direct: 'press_menu_kavoro_direct',
  press_menu_logout: 'press_menu_logout',
  press_menu_share_kavoro: 'press_menu_share_kavoro',
  openTransaction: 'open_transaction',
  showFaqArticle: 'show_faq_article',

  openForm: 'open_form',
  closeForm: 'close_form',
  askForCustomJob: 'ask_for_custom_job',
  haveJobDescription: 'have_job_description',
  postNewJob: 'post_new_job',
  moving_boxes_press: 'moving_boxes_press',
  moving_boxes_visible: 'moving_boxes_visible',

  open_job_details: 'open_job_details',
  showJobMoreDetails: 'show_job_more_details',
  open_booking_page: 'open_booking_page',
  book_booking_page: 'book_booking_page',
  book_jobber_total_fees_2: 'book_jobber_total_fees_2',
  bookJobber: 'book_jobber',
  confirmJobberPayment: 'confirm_jobber_payment',
  rateJobber: 'rate_jobber',
  cancelJobber: 'cancel_jobber',
  askForCancelRecall: 'ask_for_cancel_recall',
  showParticipantsFromMessagesHeader: 'show_participants_from_messages_header',
  callJobberFromMessage: 'call_jobber_from_message',
  offers_filter_pricing_click: 'offers_filter_pricing_click',
  offers_filter_rating_click: 'offers_filter_rating_click',
  offers_filter_recency_click: 'offers_filter_recency_click',
  offers_filter_recommended_click: 'offers_filter_recommended_click',
  apple_pay_button_available: 'apple_pay_button_available',
  apple_pay_button_press: 'apple_pay_button_press',

  share_kavoro_modal_visible: 'share_kavoro_modal_visible',
  share_kavoro_modal_close: 'share_kavoro_modal_close',
  share_kavoro_modal_click: 'share_kavoro_modal_click',
  rate_kavoro_modal_visible: 'rate_kavoro_modal_visible',
  rate_kavoro_modal_close: 'rate_kavoro_modal_close',
  rate_kavoro_modal_click: 'rate_kavoro_modal_click',
  in_app_notification_share_kavoro_click: 'in_app_notification_share_kavoro_click',
  share_kavoro_screen_visible: 'share_kavoro_screen_visible',
  share_kavoro_screen_press_invite_friends: 'share_kavoro_screen_press_invite_friends',
  press_invite_friends_sms: 'press_invite_friends_sms',
  press_invite_friends_link: 'press_invite_friends_link',
  influencerPostInstagram: 'influencer_post_instagram',
  influencerPostFacebook: 'influencer_post_facebook',
} as const;

export type EventName = (typeof EVENTS)[keyof typeof EVENTS];

/** iOS needs the customer's tracking consent, which is read again for each event. */
const mayTrack = async () => platformName !== 'ios' || (await storedValue('trackingPermission')) === true;

/** Analytics are fire-and-forget: their failures are ignored. */
const quietly = async (send: () => Promise<void>) => {
  try {
    if (await mayTrack()) await send();
  } catch {}
};

export const logEventWithProperties = (name: EventName, properties?: Record<string, string | number>) =>
  quietly(() => sendEvent(settings.AMPLITUDE_API_KEY, name, properties));

export const logEvent = (name: EventName) => logEventWithProperties(name);

export const setUserId = (id: string | number) => quietly(() => identify(settings.AMPLITUDE_API_KEY, String(id)));
