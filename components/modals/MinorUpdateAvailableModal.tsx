import { normalizePx, openURL } from '@tornelo/tornelo-ui';
import { Image } from 'react-native';
import picture from '../../assets/minorUpdate.png';
import { t } from '../../services/localizer';
import { appStore } from '../../services/phone/appStore';
import { NoticeSheet } from './NoticeSheet';

interface MinorUpdateAvailableModalProps {
  visible: boolean;
  onClose: () => void;
}

const SIDE = normalizePx(50);

export const MinorUpdateAvailableModal = (props: MinorUpdateAvailableModalProps) => {
  const store = t(appStore.name);
  return (
    <NoticeSheet
      {...props}
      picture={<Image source={picture} resizeMode="contain" style={{ width: SIDE, height: SIDE }} />}
      title={t('minorUpdateAvailableModal.title')}
      text={t('minorUpdateAvailableModal.description', { store })}
      buttonTitle={t('minorUpdateAvailableModal.actionButton', { store })}
      onPress={() => openURL(appStore.app)}
      notNowColor="primary500"
    />
  );
};
