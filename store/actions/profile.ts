import type { Request } from './request';

export interface VipStatus {
  progress?: number | null;
  remaining_service_requests: number;
  vip_active: boolean;
  calendar_end_date: string | null;
}

/** An edit may complete an objective of the VIP status. */
export interface VipAnswer {
  vip_status?: VipStatus;
  show_vip_status_modal?: boolean;
}

export interface MenuInfos {
  user: {
    id: number;
    avatar: string | null;
    first_name: string;
    email: string;
    jobs_posted: number;
    is_a_company: boolean;
    total_wallet_amount: number;
    wallet_amount: number;
    cesu_wallet_amount: number;
    vip_status?: VipStatus;
  };
  total_unread_ticket_messages: number;
}

export interface TaxDeduction {
  key: string;
  translation: string;
}

export interface ProfileInfos {
  user: {
    first_name: string;
    last_name: string;
    phone: string | null;
    email: string;
    sex: number | null;
    date_of_birth: string | null;
    address: string | null;
    can_edit_identity_informations: boolean;
    tax_deductions: TaxDeduction[];
    tax_deduction: string | null;
    email_confirmed: boolean;
  };
}

export interface AlertSettings {
  category: string;
  options: { name: string; parameter: string; value: boolean }[];
}

export interface Company {
  street_address: string | null;
  company_name: string | null;
  company_vat: string | null;
}

export interface AddressFields {
  address_name: string;
  place_id: string | null;
  city_id: number | null;
}

export interface NotificationSetting {
  index: number;
  parameter: string;
  value: boolean;
}

export interface ProfileRequests {
  GET_VIP_DATA: Request<object, { vip_status?: VipStatus }>;
  GET_PROFILE_INFOS: Request<object, ProfileInfos>;
  GET_MENU_INFOS: Request<{ showLoading?: boolean }, MenuInfos>;
  EDIT_PHONE_NUMBER: Request<{ phoneNumber: string }, VipAnswer, { phoneNumber: string }>;
  EDIT_BIRTH_DATE: Request<{ birthDate: string }, VipAnswer, { birthDate: string }>;
  EDIT_SEX: Request<{ sex: number | null }, VipAnswer, { sex: number | null }>;
  EDIT_PASSWORD: Request<{ password: string; newPassword: string }, { token: string }>;
  EDIT_EMAIL: Request<{ email: string; code?: string }, unknown, { email: string }>;
  EDIT_LAST_NAME: Request<{ lastName: string }, unknown, { lastName: string }>;
  EDIT_FIRST_NAME: Request<{ firstName: string }, unknown, { firstName: string }>;
  GET_SOCIETY: Request<object, Company>;
  EDIT_SOCIETY: Request<
    { name: string; address?: AddressFields; tva?: string },
    unknown,
    Partial<AddressFields> & { company_name: string; company_vat?: string }
  >;
  GET_NOTIFICATIONS_USER: Request<object, { categories: AlertSettings[] }>;
  EDIT_NOTIFICATIONS_USER: Request<NotificationSetting, VipAnswer, NotificationSetting>;
  EDIT_INVOICE_ADDRESS: Request<{ address: AddressFields }, VipAnswer, AddressFields>;
  EDIT_PROFILE_PICTURE: Request<{ picture: string }, { avatar: string }>;
}
