import { act, render, screen, within } from '@testing-library/react-native';
import { Modal, Platform, Text } from 'react-native';
import { FloatingLayer } from './FloatingLayer';
import { ModalWindow } from './ModalWindow';

const mockSystem = { isBusy: false, asked: 0 };

// Like iOS, it is asked once for each mounted window, and says nothing when it refuses.
jest.mock('react-native/Libraries/Modal/Modal', () => ({
  __esModule: true,
  default: ({ visible, onShow, children }: import('react-native').ModalProps) => {
    require('react').useEffect(() => {
      if (!visible) return;
      mockSystem.asked++;
      if (!mockSystem.isBusy) onShow?.(undefined as never);
    }, [visible]);
    return visible ? children : null;
  },
}));

const Page = ({ toast, isOpen }: { toast?: string; isOpen: boolean }) => (
  <>
    <ModalWindow visible={isOpen} />
    <FloatingLayer contentKey={toast}>
      <Text>{toast}</Text>
    </FloatingLayer>
  </>
);

if (Platform.OS === 'ios') {
  test('a window that iOS refuses appears once the other one is gone, and is then left alone', () => {
    jest.useFakeTimers();
    const wait = () => act(() => jest.advanceTimersByTime(1000));
    mockSystem.isBusy = true;
    render(<Page isOpen />);
    wait();
    mockSystem.isBusy = false;
    wait();
    expect(mockSystem.asked).toBe(3);
    wait();
    expect(mockSystem.asked).toBe(3);
  });
} else {
  test('an open window shows a new toast, and not one from before it opened', () => {
    const inWindow = (text: string) => within(screen.UNSAFE_getByType(Modal)).queryByText(text);
    render(<Page toast="Enregistré" isOpen={false} />);
    screen.rerender(<Page toast="Enregistré" isOpen />);
    expect(inWindow('Enregistré')).toBeNull();
    screen.rerender(<Page toast="Refusé" isOpen />);
    expect(inWindow('Refusé')).toBeVisible();
  });
}
