/** The state of a page's request to the server. */
export interface Load {
  /** Of the latest request. The page may have content in any status. */
  status: 'waiting' | 'failed' | 'ready';
  /** The customer has pulled the page and not left it since, and the answer is still to come. */
  isRefreshing: boolean;
  /** Reloads with the refresh indicator. */
  refresh: () => void;
  /** Reloads, without an indicator if the page already has content. */
  reload: () => void;
}
