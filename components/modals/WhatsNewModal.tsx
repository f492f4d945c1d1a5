import { Modal } from '@tornelo/tornelo-ui';
import { buildNumber } from '../../services/settings';
import { getMajInfos } from './majInfos';

interface WhatsNewModalProps {
  visible: boolean;
  onClose: () => void;
}

export const WhatsNewModal = ({ visible, onClose }: WhatsNewModalProps) => {
  const info = getMajInfos()[buildNumber];
  const complete = () => {
    info?.onComplete?.();
    onClose();
  };
  return <Modal.MajInformation visible={visible} data={info} onClose={onClose} onComplete={complete} />;
};
