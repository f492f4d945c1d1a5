import { getRandomBytes } from 'expo-crypto';

/** From the phone's secure source. */
export const randomBytes = (count: number) => getRandomBytes(count);
