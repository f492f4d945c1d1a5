import { Modal, type ModalProps } from 'react-native';
import { useTapShield } from '../useTapShield';

export const ShieldedModal = (props: ModalProps) => {
  useTapShield(props.visible);
  return <Modal {...props} />;
};
