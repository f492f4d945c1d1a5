import { storeData, storedValue } from '@tornelo/tornelo-ui';

/** The variant of the app that this installation shows, 1 or 2, drawn when none is stored. */
export const getAbTestVersion = async (key: string) => {
  const stored = Number(await storedValue(key));
  if (stored) return stored;
  const drawn = Math.random() < 0.5 ? 1 : 2;
  storeData(key, drawn).catch(() => {});
  return drawn;
};
