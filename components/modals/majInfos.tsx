import type { PagerPage } from '@tornelo/tornelo-ui';

interface MajInfo {
  config: PagerPage[];
  /** Runs when the customer has seen the last page. */
  onComplete?: () => void;
}

/** What's new, by the build number that brought it. */
export const majInfos: Partial<Record<number, MajInfo>> = {};
