import type { ModalProps } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** iOS shows no second modal window over an open one, so this layer lies above all windows. */
export const TopLayer = ({ visible, children }: ModalProps) =>
  visible ? <FullWindowOverlay>{children}</FullWindowOverlay> : null;
