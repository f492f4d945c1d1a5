import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Platform, StatusBar } from 'react-native';
import { MajorUpdateAvailableModal } from './MajorUpdateAvailableModal';

// A window that appears only when the test says so.
jest.mock('react-native/Libraries/Modal/Modal', () => jest.requireActual('@react-native/jest-preset/jest/mocks/Modal'));

const isAndroid = Platform.OS === 'android';

test(`the mandatory update ${isAndroid ? 'hides' : 'keeps'} the status bar on ${Platform.OS}`, () => {
  const change = jest.spyOn(StatusBar, 'pushStackEntry');
  const restore = jest.spyOn(StatusBar, 'popStackEntry');
  render(<MajorUpdateAvailableModal visible />);
  // Hidden any sooner, it would come back with the window.
  expect(change).not.toHaveBeenCalled();
  for (const window of screen.UNSAFE_queryAllByType(Modal)) fireEvent(window, 'show');
  expect(change.mock.calls).toEqual(isAndroid ? [[{ hidden: true }]] : []);
  screen.rerender(<MajorUpdateAvailableModal visible={false} />);
  expect(restore).toHaveBeenCalledTimes(change.mock.calls.length);
});
