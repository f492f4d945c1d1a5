import { get } from './Api';

/** Asks the server whether a voucher's code is valid. A refusal rejects with the answer's body. */
export const checkCesu = ({ code }: { code: string }) =>
  get('/cesu_checks/check_code', { cesu_code: code }).catch((error) => Promise.reject(error?.response?.data));
