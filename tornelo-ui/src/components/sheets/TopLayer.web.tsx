import { Modal, type ModalProps } from 'react-native';

/** In a browser the window that was mounted last lies on top, so this one is mounted only while it shows. */
export const TopLayer = (props: ModalProps) => (props.visible ? <Modal {...props} /> : null);
