import { storeData, storedValue } from '@tornelo/tornelo-ui';

/** This installation's A/B variant, 1 or 2, picked at random when none is stored. */
export const getAbTestVersion = async (key: string) => {
  const stored = Number(await storedValue(key));
  if (stored) return stored;
  const drawn = Math.random() < 0.5 ? 1 : 2;
  storeData(key, drawn).catch(() => {});
  return drawn;
};
