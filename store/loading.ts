import type { RequestType } from './actions';

type Pascal<S extends string> = S extends `${infer Word}_${infer Rest}`
  ? `${Capitalize<Lowercase<Word>>}${Pascal<Rest>}`
  : Capitalize<Lowercase<S>>;

/** GET_MENU_INFOS raises `getMenuInfos`. */
export type Flag = Uncapitalize<Pascal<RequestType>> | 'changeKavoroPayment' | 'contactCustomerService';
export type Loading = Partial<Record<Flag, boolean>>;

/** What a request's row says of its busy flag: its own one, another's, or none. */
export interface BusyRow {
  busy?: Flag | false;
  /** Busy only when the request carries `showLoading`; a silent one lowers the flag. */
  silent?: boolean;
}

// These pages show busy from the first moment, before anything is asked.
const initial: Loading = {
  getWalletData: true,
  getProfileInfos: true,
  getDiscussions: true,
  getMenuInfos: true,
  getTaxCertificates: true,
};

const ownFlag = (type: string) => type.toLowerCase().replace(/_(\w)/g, (_, letter) => letter.toUpperCase()) as Flag;

export const loading = (rows: Record<string, BusyRow>) => {
  const asked = Object.entries(rows)
    .filter(([, { busy }]) => busy !== false)
    .map(([type, { busy, silent }]) => ({ type, silent, flag: busy || ownFlag(type) }));
  const raised = new Map(asked.map((row) => [row.type, row]));
  const lowered = new Map(
    asked.flatMap(({ type, flag }) => [`${type}_RESULT`, `${type}_ERROR`].map((end) => [end, flag])),
  );

  return (state: Loading = initial, action: { type: string; showLoading?: boolean }): Loading => {
    const row = raised.get(action.type);
    if (row) return { ...state, [row.flag]: !row.silent || !!action.showLoading };
    const flag = lowered.get(action.type);
    return flag ? { ...state, [flag]: false } : state;
  };
};

export const selectLoading = (flag: Flag) => (state: { loading: Loading }) => !!state.loading[flag];
