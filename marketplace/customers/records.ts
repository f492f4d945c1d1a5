import type { Referee, ReferralInvitation } from '../../store/actions/referrals';

export interface Referral {
  /** Newest first; those who joined are gone. */
  invitations: Invitation[];
  referees: Referee[];
}

export interface Invitation extends ReferralInvitation {
  id: number;
  sentAt: number;
}

export interface NotificationRecord {
  id: number;
  title: string;
  at: number;
  viewed: boolean;
  read: boolean;
  redirection: string | null;
  redirection_id: number | string | null;
  redirection_title: string | null;
}
