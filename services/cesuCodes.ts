import { now } from './clock';

/** A paper ticket that is being added. It stays on the device until the list is sent. */
export interface CesuCode {
  code: string;
  amount: number;
  secureCode: string;
  kind: 'scanner_customer_app' | 'manual_customer_app';
}

/** Where the digits of a paper voucher's bar code say something. */
export const CESU_LENGTH = 26;
const AMOUNT = [12, 17] as const;
const YEAR = 17;

export const cesuHaveValidLength = (code: string) => code.length === CESU_LENGTH;

/** A voucher is taken during its year, and a month before and after it. */
export const cesuHaveValidDate = (code: string) => {
  const today = now();
  return [-1, 0, 1].some((months) => {
    const year = new Date(today.getFullYear(), today.getMonth() + months).getFullYear();
    return String(year % 10) === code[YEAR];
  });
};

/** The code knows only its year's last digit: its validity ends on the first 31 January that fits. */
export const cesuGetValidityDate = (code: string) => {
  const year = now().getFullYear();
  const lastDigit = (Number(code[YEAR]) + 1) % 10;
  return `${year + ((lastDigit - (year % 10) + 10) % 10)}-01-31`;
};

export const cesuGetAmount = (code: string) => Number(code.slice(...AMOUNT)) / 100;
