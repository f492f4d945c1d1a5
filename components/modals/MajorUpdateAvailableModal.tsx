import { openURL } from '@tornelo/tornelo-ui';
import picture from '../../assets/pictures/updateRequired.png';
import { t } from '../../services/localizer';
import { appStore } from '../../services/phone/appStore';
import { NoticePage } from './NoticePage';

/** Nothing of the app can be used until it is up to date. */
export const MajorUpdateAvailableModal = ({ visible }: { visible: boolean }) => {
  const store = t(appStore.name);
  return (
    <NoticePage
      visible={visible}
      picture={picture}
      title={t('majorUpdateAvailableModal.title')}
      text={t('majorUpdateAvailableModal.description', { store })}
      buttonTitle={t('minorUpdateAvailableModal.actionButton', { store })}
      onPress={() => openURL(appStore.app)}
    />
  );
};
