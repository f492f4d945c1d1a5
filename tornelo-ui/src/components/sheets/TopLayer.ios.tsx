import { useEffect } from 'react';
import { Animated, Keyboard, type ModalProps } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { nativeDriver, useAnimatedValue } from '../../theme/motion';

const FadingIn = ({ children, onRequestClose }: ModalProps) => {
  const opacity = useAnimatedValue(0);
  useEffect(() => {
    // The keyboard lies above even this layer, and would cover a dialog's buttons.
    Keyboard.dismiss();
    Animated.timing(opacity, { toValue: 1, duration: 200, ...nativeDriver }).start();
  }, [opacity]);
  return (
    <Animated.View onAccessibilityEscape={onRequestClose as () => void} style={{ flex: 1, opacity }}>
      {children}
    </Animated.View>
  );
};

/** iOS shows no second modal window over an open one, so this layer lies above all windows. */
export const TopLayer = ({ visible, ...modal }: ModalProps) =>
  visible ? (
    <FullWindowOverlay>
      <FadingIn {...modal} />
    </FullWindowOverlay>
  ) : null;
