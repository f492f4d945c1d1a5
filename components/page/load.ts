/** How far a page is with what it asks of the server. */
export interface Load {
  /** Of the latest asking. A page may have something to show in any of these. */
  status: 'waiting' | 'failed' | 'ready';
  /** The customer has pulled the page, and the answer is still to come. */
  isRefreshing: boolean;
  /** Asks again, and shows that it does. */
  refresh: () => void;
  /** Asks again, quietly where the page has something to show. */
  reload: () => void;
}
