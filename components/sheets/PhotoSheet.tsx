import {
  BottomModal,
  type BottomModalHandle,
  InfosModal,
  type PhotoSource,
  PhotoSources,
  photoSources,
} from '@tornelo/tornelo-ui';
import { type RefObject, useState } from 'react';
import { t } from '../../services/localizer';
import { useDispatch } from '../../store/useDispatch';

interface PhotoSheetProps {
  sheet: RefObject<BottomModalHandle | null>;
  title: string;
  /** Called with the local address of the photo. */
  onPick: (uri: string) => void;
}

/** Asks where a photo comes from, then for access, and for the photo. */
export const PhotoSheet = ({ sheet, title, onPick }: PhotoSheetProps) => {
  const [refused, setRefused] = useState(false);
  const dispatch = useDispatch();

  const choose = async (source: PhotoSource) => {
    const { askAccess, getImage } = photoSources[source];
    // iOS can't dismiss a modal while it presents a picker.
    await new Promise<void>((closed) => sheet.current?.close(closed));
    try {
      const { granted } = await askAccess();
      if (!granted) return setRefused(true);
      const photo = await getImage();
      if (photo) onPick(photo);
    } catch {
      dispatch({ type: 'DISPATCH_ERROR', error: t('alert.error') });
    }
  };
  const hideNotice = () => setRefused(false);

  return (
    <>
      <BottomModal ref={sheet} title={title}>
        <PhotoSources galleryTitle={t('common.galery')} cameraTitle={t('common.camera')} onChoose={choose} />
      </BottomModal>
      <InfosModal
        visible={refused}
        title={t('common.information')}
        description={t('camera.askForAccess')}
        buttonTitle={t('common.agree')}
        onPress={hideNotice}
        closeModal={hideNotice}
      />
    </>
  );
};
