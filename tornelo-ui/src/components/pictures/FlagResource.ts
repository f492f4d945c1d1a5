import { flags } from '../../assets/flags';

/** Two hundred pictures: only what shows a country sheet may import it, and be loaded late itself. */
export const FlagResource = {
  /** The flag of a lower-case country code; some territories have none. */
  get: (code: string) => flags[code],
};
