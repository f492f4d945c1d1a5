import * as SplashScreen from 'expo-splash-screen';
import { setStatusBarStyle } from 'expo-status-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';

export const keepLaunchScreen = () => {
  SplashScreen.preventAutoHideAsync().catch(() => {});
};

export const hideLaunchScreen = async () => {
  await SplashScreen.hideAsync();
  await setBackgroundColorAsync('#FFFFFF');
  // Since Android 15 the status bar is always drawn over the app, without a background.
  setStatusBarStyle('dark');
};
