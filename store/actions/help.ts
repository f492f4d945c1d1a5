import type { Person } from '../../services/records';
import type { PageCount, Request } from './request';

/** A file that the customer attaches: it is uploaded ahead of the message. */
export interface TicketUpload {
  uri: string;
  name: string;
  type: string;
}

export interface TicketAttachment {
  file_name: string;
  file_url: string;
  thumbnail_url?: string | null;
}

export interface TicketMessage extends Person {
  created_at: string;
  html_body: string;
  attachments: TicketAttachment[];
}

export interface ListedTicket {
  id: number;
  title: string;
  avatar?: string | null;
  unread_messages: number;
  last_message: { first_name: string; body: string; created_at: string } | null;
}

export interface SupportTicket {
  id: number;
  title: string;
  /** "solved" and "closed" are solved; a closed one takes no reply. */
  status: string;
  agent?: { name: string; avatar: string | null } | null;
  comments: TicketMessage[];
  created_at: string;
  external_id: string;
}

export interface TicketList extends PageCount {
  tickets_opened: ListedTicket[];
  tickets_closed: ListedTicket[];
}

/** A category, a section or an article of the help centre. */
export interface HelpEntry {
  zendesk_id: number;
  name: string;
  sections_zendesk_ids?: number[];
  articles_zendesk_ids?: number[];
  /** HTML */
  body?: string;
}

/** A job that the customer may need help with. */
export interface HelpJob {
  id: number;
  title: string;
  datetime: string;
  jobbers: (Person & { is_top_jobber: boolean })[];
}

export interface HelpCentre {
  categories_zendesk_ids: number[];
  promoted_articles_ids: number[];
  dictionary: Record<string, HelpEntry>;
  active_jobs: HelpJob[] | null;
  done_jobs: HelpJob[] | null;
  total_unread_ticket_messages?: number;
}

interface Uploads {
  uploads?: TicketUpload[];
  /** A file that the server refuses, or that can't be read. */
  onUploadError: (file: TicketUpload) => void;
}

export type ContactReason =
  'cancellation' | 'damage_malfunction' | 'payment' | 'administrative_documents' | 'use' | 'tax_credit' | 'other';

export interface HelpRequests {
  POST_CONTACT_SAV: Request<Uploads & { reason: ContactReason; message: string }>;
  GET_CONTACT_TICKETS: Request<object, TicketList>;
  GET_MORE_CONTACT_TICKETS: Request<object, TicketList>;
  GET_CONTACT_TICKET_DATA: Request<{ id: number }, SupportTicket>;
  POST_CONTACT_SEND_MESSAGE: Request<Uploads & { id: number; body: string; callback: () => void }, SupportTicket>;

  GET_FAQ_DATA: Request<{ callback?: () => void }, HelpCentre>;
  /** For a visitor. */
  GET_FAQ_NOT_LOGGED_DATA: Request<{ callback?: () => void }, HelpCentre>;
  FAQ_UP_VOTE: Request<{ articleId: number | string }>;
  FAQ_DOWN_VOTE: Request<{ articleId: number | string }>;
}
