import AsyncStorage from '@react-native-async-storage/async-storage';

// Browsers have no protected storage.
const PREFIX = '@tornelo:';

export const writeSecret = (key: string, text: string) => AsyncStorage.setItem(PREFIX + key, text);
export const readSecret = (key: string) => AsyncStorage.getItem(PREFIX + key);
export const removeSecret = (key: string) => AsyncStorage.removeItem(PREFIX + key);
export const clearSecrets = async (keys: string[]) => {
  await Promise.all(keys.map(removeSecret));
};
