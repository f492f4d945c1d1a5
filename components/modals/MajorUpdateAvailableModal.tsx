import { openURL } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { StatusBar } from 'react-native';
import picture from '../../assets/pictures/updateRequired.png';
import { t } from '../../services/localizer';
import { appStore } from '../../services/phone/appStore';
import { NoticePage } from './NoticePage';

/** Nothing of the app can be used until it is up to date. */
export const MajorUpdateAvailableModal = ({ visible }: { visible: boolean }) => {
  const store = t(appStore.name);
  // Android gives a new window the status bar as it stood, so it is hidden once the window has appeared.
  const [isShown, setShown] = useState(false);
  if (isShown && !visible) setShown(false);
  return (
    <>
      {isShown && <StatusBar hidden />}
      <NoticePage
        visible={visible}
        onShow={() => setShown(true)}
        picture={picture}
        title={t('majorUpdateAvailableModal.title')}
        text={t('majorUpdateAvailableModal.description', { store })}
        buttonTitle={t('minorUpdateAvailableModal.actionButton', { store })}
        onPress={() => openURL(appStore.app)}
      />
    </>
  );
};
