import type { SupportTicket, TicketMessage } from '../../store/actions/help';

export interface Ticket {
  id: number;
  title: string;
  status: 'open' | 'pending' | 'solved' | 'closed';
  openedAt: number;
  agent: SupportTicket['agent'];
  /** Oldest first. */
  comments: Comment[];
  unread: number;
}

export interface Comment {
  at: number;
  isAgent: boolean;
  html: string;
  attachments: Attachment[];
}

export type Attachment = TicketMessage['attachments'][number];
