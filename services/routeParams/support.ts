export interface SupportParams {
  /** A subject or a section of the help centre. */
  MyHelpsListArticles: { itemId: number };
  /** A link in another article names it as text. */
  MyHelpsItem: { articleId: number | string };
  MyHelpsJobsDetails: { jobId: number };
  TicketChat: { id: number; title?: string };
  ShareKavoroSelectPhoneContact: { link: string };
  ShareKavoroToFriendWaitingInvitation: { link: string };
}
