import { useEffect, useState } from 'react';
import { Animated, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Localizer } from '../../texts/localizer';
import { colors } from '../../theme/colors';
import { nativeDriver, useAnimatedValue } from '../../theme/motion';
import { normalizePx } from '../../theme/screen';
import { Body14 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { RoundButton } from '../buttons/RoundButton';
import { Icon } from '../icons/Icon';

export interface ViewedFile {
  uri: string;
  name?: string | null;
  /** For a URI without a file extension, such as a browser's. */
  mimeType?: string;
}

export interface FileTileProps extends ViewedFile {
  height: number;
  /** By default it follows from the picture's aspect ratio. */
  width?: number;
  onRemove?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const isPicture = ({ uri, mimeType }: ViewedFile) =>
  Boolean(mimeType?.startsWith('image/')) || /^data:image\/|\.(jpg|jpeg|png)/.test(uri);

/** A file that the customer is about to send. */
export const FileTile = ({ uri, name, mimeType, height, width, onRemove, containerStyle }: FileTileProps) => {
  const [ratio, setRatio] = useState(1);
  const scale = useAnimatedValue(0.98);
  const drawsPicture = isPicture({ uri, mimeType });

  useEffect(() => {
    if (!drawsPicture) return;
    const grow = (pictureWidth: number, pictureHeight: number) => {
      setRatio(pictureWidth / pictureHeight || 1);
      Animated.spring(scale, { toValue: 1, ...nativeDriver }).start();
    };
    Image.getSize(uri, grow, () => {});
  }, [uri, drawsPicture, scale]);

  // A minimum width, so that the remove button fits on a tall, narrow picture.
  const ownWidth = Math.max(height * ratio, onRemove ? NARROWEST : 0);
  const box = { height, width: width ?? (drawsPicture ? ownWidth : height) };

  return (
    <Animated.View style={[{ transform: [{ scale }] }, containerStyle]}>
      {drawsPicture ? (
        <Image
          source={{ uri }}
          accessibilityLabel={name ?? undefined}
          resizeMode={width ? 'cover' : 'contain'}
          style={[styles.tile, styles.picture, box]}
        />
      ) : (
        <View style={[styles.tile, styles.document, box]}>
          <Icon name="document" color="white" size="xlarge" />
          {name ? (
            <Body14 color="white" textAlign="center" numberOfLines={1} style={styles.name}>
              {name}
            </Body14>
          ) : null}
        </View>
      )}
      {onRemove && (
        <RoundButton
          size="small"
          icon="times"
          iconColor="white"
          backgroundColor="rgba(0, 0, 0, 0.6)"
          accessibilityLabel={`${Localizer.t('tnl.common.remove2')} ${name ?? ''}`}
          onPress={onRemove}
          containerStyle={styles.remove}
        />
      )}
    </Animated.View>
  );
};

const NARROWEST = normalizePx(28) + 2 * spacing.s;

const styles = StyleSheet.create({
  tile: { borderRadius: normalizePx(12) },
  picture: { backgroundColor: colors.gray100 },
  document: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.orangered500 },
  name: { position: 'absolute', right: spacing.s, bottom: spacing.m, left: spacing.s },
  remove: { position: 'absolute', top: spacing.s, right: spacing.s },
});
