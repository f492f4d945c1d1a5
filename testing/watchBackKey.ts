import { act } from '@testing-library/react-native';
import { BackHandler, type HardwareBackPressEvent } from 'react-native';

type Listener = Parameters<typeof BackHandler.addEventListener>[1];

/** To be called before the app is drawn; the returned function presses the key. The newest listener is asked first. */
export const watchBackKey = () => {
  const listeners = new Set<Listener>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  return () => act(() => void [...listeners].reverse().some((listener) => listener({} as HardwareBackPressEvent)));
};
