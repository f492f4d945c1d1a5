import { flags } from '../../assets/flags';

/** This pulls in two hundred pictures: import it only from lazily loaded code. */
export const FlagResource = {
  /** The flag of a lower-case country code; some territories have none. */
  get: (code: string) => flags[code],
};
