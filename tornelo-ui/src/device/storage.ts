import AsyncStorage from '@react-native-async-storage/async-storage';
import { clearSecrets, readSecret, removeSecret, SECRETS, writeSecret } from './secrets';

const PREFIX = '@tornelo:';

export const storeData = async (key: string, value: unknown) => {
  const text = JSON.stringify(value);
  if (text === undefined) return removeData(key);
  await (SECRETS.includes(key) ? writeSecret(key, text) : AsyncStorage.setItem(PREFIX + key, text));
};

/** The stored JSON text, which the caller parses, or null. */
export const getData = (key: string): Promise<string | null> =>
  SECRETS.includes(key) ? readSecret(key) : AsyncStorage.getItem(PREFIX + key);

/** The stored value; one that can't be read counts as absent. */
export const storedValue = async <Value = unknown>(key: string): Promise<Value | null> => {
  try {
    return JSON.parse((await getData(key)) ?? 'null');
  } catch {
    return null;
  }
};

export const removeData = (key: string): Promise<void> =>
  SECRETS.includes(key) ? removeSecret(key) : AsyncStorage.removeItem(PREFIX + key);

/** Empties the device store, prefixed keys or not, but for the keys to keep. */
export const clearData = async (keep: string[] = []) => {
  const kept = keep.map((key) => PREFIX + key);
  const keys = await AsyncStorage.getAllKeys();
  await Promise.all([AsyncStorage.multiRemove(keys.filter((key) => !kept.includes(key))), clearSecrets()]);
};
