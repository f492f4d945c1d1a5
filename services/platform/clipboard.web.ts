import type * as phone from './clipboard';

export const copyText: typeof phone.copyText = async (text) => {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    // The customer has refused, or the page is not served securely.
    return false;
  }
};
