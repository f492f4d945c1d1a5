import { randomBytes } from '../platform/randomBytes';

const CHARACTERS = '0123456789abcdefghijklmnopqrstuvwxyz';
const LENGTH = 8;
/** Bytes from this value up are skipped, to avoid modulo bias. */
const FAIR = 256 - (256 % CHARACTERS.length);

/** For accounts whose customer signs in another way and never sees it. */
export const randomPassword = (): string => {
  const drawn = [...randomBytes(4 * LENGTH)].filter((byte) => byte < FAIR).slice(0, LENGTH);
  if (drawn.length < LENGTH) return randomPassword();
  return drawn.map((byte) => CHARACTERS[byte % CHARACTERS.length]).join('');
};
