import AsyncStorage from '@react-native-async-storage/async-storage';
import { getData, storeData } from '@tornelo/tornelo-ui';
import { getAbTestVersion } from './abTestVersion';
import { resetLocalStorage } from './resetLocalStorage';

test('a reset leaves only what is to be kept, and the next start draws a new variant', async () => {
  await AsyncStorage.setItem('root', '{}');
  await storeData('token', 'secret');
  await storeData('requestInProgress', { title: 'Monter un meuble' });
  await storeData('abTestVersion', 2);
  expect(await getAbTestVersion('abTestVersion')).toBe(2);

  await resetLocalStorage({ keep: ['requestInProgress'] });
  expect(await AsyncStorage.getAllKeys()).toEqual(['@tornelo:requestInProgress']);
  expect(await getData('token')).toBeNull();

  const drawn = await getAbTestVersion('abTestVersion');
  expect([1, 2]).toContain(drawn);
  expect(await getAbTestVersion('abTestVersion')).toBe(drawn);
});
