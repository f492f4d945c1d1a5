import { screen } from '@testing-library/react-native';
import { Contact, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';
import { sendSMSAsync } from 'expo-sms';
import { Linking, Platform } from 'react-native';
import { openRoutes, openScreen, press } from '../../testing/openScreen';

jest.mock('expo-sms', () => ({ sendSMSAsync: jest.fn() }));

const answers = (call: unknown, answer: unknown) => (call as jest.Mock).mockResolvedValue(answer);

test('contacts that were refused for good lead to the settings, and then to an SMS', async () => {
  const settings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  answers(getPermissionsAsync, { granted: false, canAskAgain: false });
  answers(requestPermissionsAsync, { granted: false, canAskAgain: false });
  await openScreen('ShareKavoroSelectPhoneContact', { link: 'https://kavoro.test/k1' });
  expect(settings).not.toHaveBeenCalled();
  await press(/Autoriser l’accès/);
  expect(settings).toHaveBeenCalledTimes(1);

  answers(requestPermissionsAsync, { granted: true });
  answers(Contact.getAllDetails, [{ givenName: null, familyName: 'Roux', phones: [{ id: '1', number: '06 11' }] }]);
  await press(/Autoriser l’accès/);
  await press(/Roux/, 'checkbox');

  answers(sendSMSAsync, { result: 'cancelled' });
  await press('Envoyer un lien');
  expect(screen.getByText('Roux')).toBeVisible();
  answers(sendSMSAsync, { result: Platform.OS === 'ios' ? 'sent' : 'unknown' });
  await press('Envoyer un lien');
  expect(openRoutes()?.at(-1)).toBe('ShareKavoroToFriendSuccess');
});

test('Facebook opens by the link that this system knows, and on the web without its app', async () => {
  const appLink = Platform.OS === 'ios' ? 'fb://profile/kavoro' : 'fb://page/kavoro';
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openScreen('InfluencerFacebook');
  await press('Aimer Kavoro');
  open.mockRejectedValueOnce(new Error('No app for this link'));
  await press('Aimer Kavoro');
  expect(open.mock.calls.flat()).toEqual([appLink, appLink, 'https://www.facebook.com/kavoro']);
});
