import type { Request } from './request';

export interface Referee {
  first_name: string;
  last_name: string;
  earned_amount: number;
  referral_rewards: { date: string; earned_amount: number }[];
}

export interface ReferralSummary {
  referral_link: string;
  waiting_referral_invitations: number;
  earned_amount: number;
  referees: Referee[];
  zendesk_articles: { title: string; zendesk_id: number }[];
}

export interface ReferralInvitation {
  first_name?: string;
  last_name?: string;
  phone: string;
}
export interface WaitingInvitation extends ReferralInvitation {
  id: number;
  can_send_again: boolean;
  formatted_last_invitation_at: string;
}

interface Told<Answer> {
  onSuccess?: (answer: Answer) => void;
  onError?: () => void;
}

export interface ReferralRequests {
  GET_REFERRALS: Request<Told<ReferralSummary>, ReferralSummary>;
  SEND_REFERRALS_PHONE_NUMBERS: Request<Told<unknown> & { invitations: ReferralInvitation[] }>;
  GET_WAITING_INVITATIONS: Request<Told<{ invitations: WaitingInvitation[] }>, { invitations: WaitingInvitation[] }>;
  UPDATE_INVITATION: Request<Told<unknown> & { id: number }>;
}
