import { Body14, Body16, colors, Icon, normalizePx, Pressable, radius, spacing, Tag } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../../services/localizer';

interface SelectableItemProps {
  title: string;
  subtitle?: string;
  selected?: boolean;
  popular?: boolean;
  /** What the tile shows. */
  Content: ReactNode;
  width: number;
  /** Square, unless told otherwise. */
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A tile to choose among others, with its caption. The check mark and the tag stand half outside it. */
export const SelectableItem = ({
  title,
  subtitle,
  selected = false,
  popular = false,
  Content,
  width,
  height = width,
  containerStyle,
  onPress,
}: SelectableItemProps) => (
  <Pressable role="radio" aria-checked={selected} onPress={onPress} containerStyle={[{ width }, containerStyle]}>
    <View style={[styles.tile, { height }, selected && styles.selected]}>
      {Content}
      {selected && (
        <View style={styles.mark}>
          <Icon name="check-circle-solid" size="xlarge" color="primary500" />
        </View>
      )}
      {popular && (
        <View style={styles.popular}>
          <Tag.Small type="warning" icon="star-solid" title={t('common.popular')} containerStyle={styles.tag} />
        </View>
      )}
    </View>
    <Body16 fontWeight="medium">{title}</Body16>
    {subtitle ? <Body14 color="muted">{subtitle}</Body14> : null}
  </Pressable>
);

const BORDER = 2;
const MARK = normalizePx(24);
const TAG = normalizePx(24) + 2 * BORDER;

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: TAG / 2 + spacing.xs,
    borderWidth: BORDER,
    borderColor: colors.gray100,
    borderRadius: radius.medium,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.primary500 },
  mark: {
    position: 'absolute',
    top: -MARK / 2,
    right: -MARK / 2,
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARK / 2,
    backgroundColor: colors.white,
  },
  popular: { position: 'absolute', right: 0, bottom: -(TAG + BORDER) / 2, left: 0, alignItems: 'center' },
  tag: { height: TAG, borderWidth: BORDER, borderColor: colors.white },
});
