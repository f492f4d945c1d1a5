import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { clearData, DialogHost, storedValue } from '@tornelo/tornelo-ui';
import { Provider } from 'react-redux';
import { loadI18n } from '../../services/localizer';
import type { CodeCameraProps } from '../../services/platform/CodeCamera';
import { store } from '../../store/store';
import { QrCodeScannerScreen } from './QrCodeScannerScreen';

let camera: CodeCameraProps;
jest.mock('../../services/platform/CodeCamera', () => ({
  CodeCamera: (props: CodeCameraProps) => {
    camera = props;
    return null;
  },
}));

const dispatch = jest.spyOn(store, 'dispatch');
const read = (...codes: string[]) => act(async () => codes.forEach((code) => void camera.onRead?.(code)));
const agree = () => fireEvent.press(screen.getByText("D'accord"));
const good = JSON.stringify({ user_token: 'customer', admin_id: 7 });

beforeEach(async () => {
  await loadI18n();
  await clearData();
  dispatch.mockReset();
  render(
    <Provider store={store}>
      <QrCodeScannerScreen />
      <DialogHost />
    </Provider>,
  );
});

test('of two codes in view the first one counts: both keys stand before the account is asked for', async () => {
  const stored: unknown[] = [];
  dispatch.mockImplementation((action) => {
    stored.push(storedValue('veltToken'), storedValue('veltId'));
    return action;
  });
  await read(good, JSON.stringify({ user_token: 'another', admin_id: 8 }));
  expect(dispatch.mock.calls).toEqual([[{ type: 'SET_VELT_MODE' }]]);
  expect(await Promise.all(stored)).toEqual(['customer', 7]);
  expect(screen.getByText('Vous êtes maintenant en mode ADMIN')).toBeOnTheScreen();
  agree();
});

test.each(['https://kavoro.test', 'null', '12', '{"user_token":"customer","admin_id":""}', '{"admin_id":7}'])(
  'the code %s changes nothing, nor does a good one after it',
  async (code) => {
    await read(code);
    expect(screen.getByText('Le QR CODE ne semble pas fonctionner')).toBeOnTheScreen();
    await read(good);
    expect(await storedValue('veltToken')).toBeNull();
    expect(dispatch).not.toHaveBeenCalled();
    agree();
  },
);
