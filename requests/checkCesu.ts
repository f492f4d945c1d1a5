import { get } from './Api';

/** Whether the server takes a voucher's code; its refusal rejects with what it answered. */
export const checkCesu = ({ code }: { code: string }) =>
  get('/cesu_checks/check_code', { cesu_code: code }).catch((error) => Promise.reject(error?.response?.data));
