const PREFIX = '@tornelo:';

/** Browsers have no protected storage. But staff mode belongs to its tab alone: the others keep their own customer. */
export const SECRETS = ['veltToken', 'veltId'];

export const writeSecret = async (key: string, text: string) => sessionStorage.setItem(PREFIX + key, text);
export const readSecret = async (key: string) => sessionStorage.getItem(PREFIX + key);
export const removeSecret = async (key: string) => sessionStorage.removeItem(PREFIX + key);
export const clearSecrets = async () => {
  await Promise.all(SECRETS.map(removeSecret));
};
