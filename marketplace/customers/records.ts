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
