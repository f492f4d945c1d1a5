import { screen } from '@testing-library/react-native';
import { storedValue } from '@tornelo/tornelo-ui';
import { Platform, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { demoCustomer } from '../marketplace/demo/demo';
import { platformName } from '../services/platform/platformName';
import { selectKeyboard } from '../store/keyboard';
import { store } from '../store/store';
import { fill, press, see, showKeyboard, startApp } from '../testing/phone/customer';
import { TabBar } from './TabBar';

const isAndroid = Platform.OS === 'android';

const openAccountTab = async () => {
  await press('Commencer');
  await press(/Compte/, 'tab');

  // The tabs stand above Android's navigation bar and the iPhone's home indicator.
  const bar = screen.UNSAFE_getByType(TabBar).find(({ props }) => !!props.style);
  expect(StyleSheet.flatten(bar.props.style).paddingBottom).toBe(isAndroid ? 48 : 20);
};

const giveAddress = async () => {
  await press("S'inscrire");
  await fill('Adresse e-mail', demoCustomer.email);
  expect(screen.queryAllByText(/Apple/)).toHaveLength(isAndroid ? 0 : 1);
  await press('Continuer');
};

const mistypePassword = async () => {
  await fill('Mot de passe', 'pas le bon');
  showKeyboard(300);
  await press('Se connecter');
  await see(/Mot de passe incorrect/);

  // The toast knows of the keyboard, and leaves the page to VoiceOver.
  expect(selectKeyboard(store.getState()).height).toBe(300);
  const overlays = screen.UNSAFE_queryAllByType(FullWindowOverlay);
  expect(overlays.map(({ props }) => props.unstable_accessibilityContainerViewIsModal)).toEqual(
    isAndroid ? [] : [false],
  );
};

const signIn = async () => {
  await fill('Mot de passe', demoCustomer.password);
  await press('Se connecter');
  await see('Informations personnelles');
  expect(await storedValue('token')).toBeTruthy();
};

test(`a customer starts the app on ${Platform.OS} and signs in`, async () => {
  // The browser's twin would say "web".
  expect(platformName).toBe(process.env.EXPO_OS);
  const { settled } = startApp();
  await openAccountTab();
  await giveAddress();
  await mistypePassword();
  await signIn();
  await settled();
}, 240_000);
