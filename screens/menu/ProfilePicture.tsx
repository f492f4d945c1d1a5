import {
  Avatar,
  BottomModal,
  type BottomModalHandle,
  colors,
  Icon,
  InfosModal,
  Loader,
  normalizePx,
  type PhotoSource,
  PhotoSources,
  Pressable,
  photoSources,
} from '@tornelo/tornelo-ui';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../services/localizer';
import { selectLoading } from '../../store/loading';
import { useDispatch } from '../../store/useDispatch';

interface ProfilePictureProps {
  avatar: string | null;
  firstName: string | null;
}

/** The customer's picture; a press replaces it. */
export const ProfilePicture = ({ avatar, firstName }: ProfilePictureProps) => {
  const uploading = useSelector(selectLoading('editProfilePicture'));
  const [refused, setRefused] = useState(false);
  const sheet = useRef<BottomModalHandle>(null);
  const dispatch = useDispatch();

  const choose = async (source: PhotoSource) => {
    const { askAccess, getImage } = photoSources[source];
    try {
      const { granted } = await askAccess();
      if (!granted) return sheet.current?.close(() => setRefused(true));
      const picture = await getImage();
      if (!picture) return;
      sheet.current?.close();
      dispatch({ type: 'EDIT_PROFILE_PICTURE', picture });
    } catch {
      // On Android the toast would lie behind the sheet.
      sheet.current?.close();
      dispatch({ type: 'DISPATCH_ERROR', error: t('alert.error') });
    }
  };
  const hideNotice = () => setRefused(false);

  return (
    <>
      <Pressable
        accessibilityLabel={t('menu.editProfilePicture')}
        aria-busy={uploading}
        disabled={uploading}
        onPress={() => sheet.current?.open()}
        containerStyle={styles.button}
      >
        <Avatar size={SIZE} uri={avatar} name={firstName} />
        {uploading && (
          <View style={[styles.centred, styles.veil]}>
            <Loader visible />
          </View>
        )}
        <View style={[styles.centred, styles.badge]}>
          <Icon name="camera-plus" color="white" />
        </View>
      </Pressable>
      <BottomModal ref={sheet} title={t('menu.editProfilePicture')}>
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

const SIZE = normalizePx(56);
const BADGE = normalizePx(22);

const styles = StyleSheet.create({
  button: { borderRadius: SIZE / 2 },
  centred: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  veil: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: colors.backdrop },
  badge: {
    right: -BADGE / 6,
    bottom: -BADGE / 6,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.primary500,
  },
});
