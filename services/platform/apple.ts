import { Platform } from 'react-native';

export const canSignInWithApple = Platform.OS === 'ios';

/** Who signed in with Apple, or null. Apple tells name and e-mail address the first time only. */
export const signInWithApple = async () => {
  try {
    const { AppleAuthenticationScope, signInAsync } = await import('expo-apple-authentication');
    const { user, email, fullName } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL],
    });
    return { user, email, givenName: fullName?.givenName ?? null, familyName: fullName?.familyName ?? null };
  } catch {
    return null;
  }
};
