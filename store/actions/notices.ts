import type { Request } from './request';

export interface VersionAnswer {
  new_version_available: boolean;
  new_version_kind?: 'mandatory' | 'optional' | null;
  must_clear_data: boolean;
}

export interface NoticeRequests {
  GET_API_VERSION: Request<object, VersionAnswer>;
  SHOW_ASK_NOTIFICATION_MODAL: Request;
  HIDE_ASK_NOTIFICATION_MODAL: Request;
  SHOW_STORE_REVIEW_MODAL: Request;
  HIDE_STORE_REVIEW_MODAL: Request;
  HIDE_MINOR_UPDATE_MODAL: Request;
  HIDE_VIP_MODAL: Request;
  HIDE_INFLUENCER_MODAL: Request;
  SHOW_UPDATE_INFOS_MODAL: Request;
  HIDE_UPDATE_INFOS_MODAL: Request;
  DISPATCH_ERROR: Request<{ error?: string }, unknown, { error?: string }>;
  DISPATCH_SUCCESS: Request<{ success: string }, unknown, { success: string }>;
}
