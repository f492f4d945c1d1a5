import type { ModalProps } from 'react-native';
import { ShieldedModal } from './ShieldedModal';

/** In a browser the window that was mounted last lies on top, so this one is mounted only while it shows. */
export const TopLayer = (props: ModalProps) => (props.visible ? <ShieldedModal {...props} /> : null);
