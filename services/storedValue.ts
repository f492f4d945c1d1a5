import { getData } from '@tornelo/tornelo-ui';

/** A value of the device store; one that can't be read counts as absent. */
export const storedValue = async <Value = unknown>(key: string): Promise<Value | null> => {
  try {
    return JSON.parse((await getData(key)) ?? 'null');
  } catch {
    return null;
  }
};
