import { Modal, type ModalProps } from 'react-native';
import { FloatingCopy } from './FloatingLayer';

/** A window over the app. Android draws it above the floating layer, so it repeats what that layer shows. */
export const ModalWindow = ({ children, ...modal }: Omit<ModalProps, 'onShow'>) => (
  <Modal {...modal}>
    {children}
    <FloatingCopy />
  </Modal>
);
