import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { type PhotoSource, photoSources } from '../device/imagePicker';
import { Icon } from '../icons/Icon';
import { showActionSheet } from '../pages/actionSheet';
import { showDialog } from '../pages/dialog';
import { InfosModal } from '../pages/InfosModal';
import { hasCamera } from '../platform/hasCamera';
import { Localizer } from '../texts/localizer';
import { spokenName } from '../texts/spokenName';
import { colors } from '../theme/colors';
import { normalizePx, screen } from '../theme/screen';
import { radius, spacing } from '../theme/theme';
import { Pressable } from './Pressable';
import { ProgressRing } from './ProgressRing';
import { RoundButton } from './RoundButton';

interface ImagePickerProps {
  uri?: string | null;
  /** Called with the local address of a newly picked photo. */
  onChange: (uri: string) => void;
  editable?: boolean;
  canRemove?: boolean;
  onRemove?: () => void;
  /** How much of the photo is uploaded, in percent. */
  progressAmount?: number | null;
  size?: keyof typeof sides | { width: number; height: number };
  /** What is said when access is refused. */
  infoModalTitle?: string;
  infoModalDescription?: string;
  infoModalButtonTitle?: string;
}

const sides = { small: screen.width / 4, medium: screen.width / 3, large: screen.width / 2 };

const sources: { source: PhotoSource; title: string }[] = [
  { source: 'gallery', title: 'tnl.addPhotoFromGalery' },
  ...(hasCamera ? [{ source: 'camera', title: 'tnl.addPhotoFromCamera' } as const] : []),
];

const askSource = async () => {
  const options = [...sources.map(({ title }) => title), 'tnl.common.canceled2'];
  const choice = await showActionSheet({
    options: options.map((title) => Localizer.t(title)),
    cancelIndex: sources.length,
  });
  return sources[choice]?.source;
};

/** A square tile that picks a photo, then shows how its upload goes and the photo itself. */
export const ImagePicker = ({
  uri,
  onChange,
  editable = true,
  canRemove = true,
  onRemove,
  progressAmount = null,
  size = 'medium',
  infoModalTitle,
  infoModalDescription,
  infoModalButtonTitle,
}: ImagePickerProps) => {
  const [refused, setRefused] = useState(false);

  const pick = async () => {
    const source = await askSource();
    if (!source) return;
    try {
      const { askAccess, getImage } = photoSources[source];
      if (!(await askAccess()).granted) return setRefused(true);
      const picked = await getImage();
      if (picked) onChange(picked);
    } catch {
      showDialog({ title: Localizer.t('tnl.common.error') });
    }
  };
  const hideNotice = () => setRefused(false);

  if (!editable && !uri) return null;

  const side = typeof size === 'string' ? sides[size] : undefined;
  const box = typeof size === 'string' ? { width: side, height: side } : size;
  const isUploaded = progressAmount === null || progressAmount === 100;

  return (
    <View style={[styles.tile, box]}>
      <Pressable
        accessibilityLabel={spokenName('camera-plus')}
        onPress={editable && !uri ? pick : undefined}
        disabled={progressAmount !== null}
        containerStyle={styles.content}
      >
        {uri && isUploaded ? (
          <Image source={{ uri }} style={styles.picture} />
        ) : progressAmount !== null ? (
          <ProgressRing percent={progressAmount} size={RING} thickness={4} />
        ) : (
          <Icon name="plus" color="muted" size="large" />
        )}
      </Pressable>
      {canRemove && uri && editable && (
        <RoundButton
          size="small"
          icon="times"
          iconColor="white"
          backgroundColor="rgba(0, 0, 0, 0.4)"
          accessibilityLabel={spokenName('trash')}
          onPress={onRemove}
          containerStyle={styles.remove}
        />
      )}
      <InfosModal
        visible={refused}
        title={infoModalTitle}
        description={infoModalDescription}
        buttonTitle={infoModalButtonTitle}
        onPress={hideNotice}
        onCancelPress={hideNotice}
        closeModal={hideNotice}
      />
    </View>
  );
};

const RING = normalizePx(40);

const styles = StyleSheet.create({
  tile: {
    marginRight: spacing.s,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.gray600,
    borderRadius: radius.small,
    backgroundColor: colors.gray50,
  },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.small },
  picture: { width: '100%', height: '100%', borderRadius: radius.small },
  remove: { position: 'absolute', zIndex: 1, top: 5, right: 5 },
});
