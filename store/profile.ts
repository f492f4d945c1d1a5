import type { AlertSettings, NotificationSetting, TaxDeduction } from './actions/profile';
import { slice } from './slice';

/** The signed-in customer. */
export interface Profile {
  avatar: string | null;
  firstName: string | null;
  jobsPosted: number | null;
  walletAmount: number | null;
  isACompany: boolean | null;
  phone: string | null;
  email: string | null;
  /** 1 man, 2 woman */
  sex: number | null;
  lastName: string | null;
  birthDate: string | null;
  address: string | null;
  userId: number | null;
  notificationsUser: AlertSettings[] | null;
  /** For each switch being saved: the last value that the server confirmed, and how many answers are pending. */
  movedSwitches?: Record<string, { confirmed: boolean; waiting: number }>;
  taxDeductions: TaxDeduction[] | null;
  emailConfirmed: boolean | null;
  /** A staff member sees the app as this customer. */
  velt: boolean | null;
  canEditIdentityInformation?: boolean;
  taxDeduction?: string | null;
}

const initial: Profile = {
  avatar: null,
  firstName: null,
  jobsPosted: null,
  walletAmount: null,
  isACompany: null,
  phone: null,
  email: null,
  sex: null,
  lastName: null,
  birthDate: null,
  address: null,
  userId: null,
  notificationsUser: null,
  taxDeductions: null,
  emailConfirmed: null,
  velt: null,
};

const withSetting = (settings: AlertSettings[] | null, { index, parameter, value }: NotificationSetting) =>
  settings?.map((category, position) => {
    const changed = position === index ? category.options.findIndex((option) => option.parameter === parameter) : -1;
    if (changed < 0) return category;
    return {
      ...category,
      options: category.options.map((option, i) => (i === changed ? { ...option, value } : option)),
    };
  }) ?? null;

/** Moves a switch optimistically. */
const moveSwitch = ({ notificationsUser, movedSwitches }: Profile, setting: NotificationSetting) => {
  const earlier = movedSwitches?.[setting.parameter];
  const { confirmed, waiting } = earlier?.waiting ? earlier : { confirmed: !setting.value, waiting: 0 };
  return {
    notificationsUser: withSetting(notificationsUser, setting),
    movedSwitches: { ...movedSwitches, [setting.parameter]: { confirmed, waiting: waiting + 1 } },
  };
};

/** After its last pending answer, a switch takes the value that the server confirmed. */
const settleSwitch = ({ notificationsUser, movedSwitches }: Profile, setting: NotificationSetting, saved: boolean) => {
  const moved = movedSwitches?.[setting.parameter];
  if (!moved?.waiting) return;
  const confirmed = saved ? setting.value : moved.confirmed;
  const waiting = moved.waiting - 1;
  return {
    notificationsUser: waiting ? notificationsUser : withSetting(notificationsUser, { ...setting, value: confirmed }),
    movedSwitches: { ...movedSwitches, [setting.parameter]: { confirmed, waiting } },
  };
};

export const profile = slice(initial, {
  LOGIN_EMAIL_RESULT: (_, { id }) => ({ userId: id }),
  GET_MENU_INFOS_RESULT: (_, { user }) => ({
    avatar: user.avatar,
    firstName: user.first_name,
    jobsPosted: user.jobs_posted,
    walletAmount: user.total_wallet_amount,
    isACompany: user.is_a_company,
    email: user.email,
    userId: user.id,
  }),
  GET_PROFILE_INFOS_RESULT: (_, { user }) => ({
    firstName: user.first_name,
    phone: user.phone,
    email: user.email,
    sex: user.sex,
    lastName: user.last_name,
    birthDate: user.date_of_birth,
    address: user.address,
    canEditIdentityInformation: user.can_edit_identity_informations,
    taxDeductions: user.tax_deductions,
    taxDeduction: user.tax_deduction,
    emailConfirmed: user.email_confirmed,
  }),
  EDIT_FIRST_NAME_RESULT: (_, __, { firstName }) => ({ firstName }),
  EDIT_LAST_NAME_RESULT: (_, __, { lastName }) => ({ lastName }),
  EDIT_EMAIL_RESULT: (_, __, { email }) => ({ email }),
  EDIT_SEX_RESULT: (_, __, { sex }) => ({ sex }),
  EDIT_BIRTH_DATE_RESULT: (_, __, { birthDate }) => ({ birthDate }),
  EDIT_PHONE_NUMBER_RESULT: (_, __, { phoneNumber }) => ({ phone: phoneNumber }),
  EDIT_INVOICE_ADDRESS_RESULT: (_, __, { address_name }) => ({ address: address_name }),
  EDIT_PROFILE_PICTURE_RESULT: (_, { avatar }) => ({ avatar }),
  GET_NOTIFICATIONS_USER_RESULT: (_, { categories }) => ({ notificationsUser: categories }),
  EDIT_NOTIFICATIONS_USER: (state, _, setting) => moveSwitch(state, setting),
  EDIT_NOTIFICATIONS_USER_RESULT: (state, _, setting) => settleSwitch(state, setting, true),
  EDIT_NOTIFICATIONS_USER_ERROR: (state, _, setting) => settleSwitch(state, setting, false),
  GET_HOME_DATA_RESULT: (_, { first_name, avatar }) => ({ firstName: first_name ?? null, avatar: avatar ?? null }),
  CHANGE_DEDUCTIONS_RESULT: (_, __, { tax_deduction }) => ({ taxDeduction: tax_deduction }),
  SET_VELT_MODE_RESULT: () => ({ velt: true }),
  REMOVE_VELT_MODE_RESULT: () => ({ velt: false }),
});

/** Only the first name and the id are restored at start-up; the rest is fetched again. */
export const restoreProfile = ({ firstName, userId }: Partial<Profile>): Profile => ({
  ...initial,
  firstName: firstName || null,
  userId: userId || null,
});

export const whoIsThere = ({ firstName, userId, velt }: Profile) => ({ firstName, userId, velt });

export const selectProfile = (state: { profile: Profile }) => state.profile;
