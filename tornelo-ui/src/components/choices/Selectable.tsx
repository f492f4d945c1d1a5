import { type DimensionValue, StyleSheet, View } from 'react-native';
import { type ColorName, colors } from '../../theme/colors';
import { normalizePx } from '../../theme/screen';
import { Body16, Caption } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { Pressable, type PressableProps, slopFor } from '../buttons/Pressable';
import { Icon, type IconName } from '../icons/Icon';
import { SkillIcon } from '../icons/SkillIcon';

export interface SelectableProps extends Omit<PressableProps, 'children' | 'hitSlop' | 'size' | 'role'> {
  title?: string;
  subTitle?: string;
  selected?: boolean;
  /** Any other size is the small pill. */
  size?: 'medium' | 'large' | (string & {});
  icon?: IconName;
  /** A skill's name: its coloured picture stands before the title. */
  skillIcon?: string;
  width?: DimensionValue;
  /** "checkbox" where several may be chosen together. */
  role?: 'radio' | 'checkbox';
}

const block = { paddingHorizontal: spacing.m, paddingVertical: spacing.xs, borderRadius: normalizePx(8) };
const sizes: Record<string, typeof block & { minHeight: number }> = {
  medium: { ...block, minHeight: normalizePx(48) },
  large: { ...block, minHeight: normalizePx(56) },
};
const pill = {
  minHeight: normalizePx(36),
  paddingHorizontal: spacing.sm - 2,
  paddingVertical: spacing.xs - 2,
  borderRadius: normalizePx(36) / 2,
};

interface Look {
  background: ColorName;
  border: ColorName;
  title: ColorName;
  subTitle: ColorName;
}
const chosen: Look = { background: 'primary50', border: 'primary500', title: 'primary500', subTitle: 'primary500' };
const open: Look = { background: 'gray100', border: 'gray100', title: 'body', subTitle: 'muted' };

/** A chip or block that shows whether it is chosen. */
export const Selectable = ({
  title,
  subTitle,
  selected = false,
  size = 'medium',
  icon,
  skillIcon,
  width = 'auto',
  role = 'radio',
  disabled,
  containerStyle,
  ...area
}: SelectableProps) => {
  const frame = sizes[size] ?? pill;
  const look = selected ? chosen : open;
  const hasArtwork = Boolean(icon || skillIcon);
  const textAlign = hasArtwork ? 'left' : 'center';

  return (
    <Pressable
      {...area}
      role={role}
      aria-checked={selected}
      disabled={disabled}
      hitSlop={slopFor(frame.minHeight)}
      containerStyle={[
        styles.chip,
        frame,
        { width, backgroundColor: colors[look.background], borderColor: colors[look.border] },
        disabled && styles.disabled,
        containerStyle,
      ]}
    >
      {icon && <Icon name={icon} size="medium" color={look.title} />}
      {skillIcon && <SkillIcon name={skillIcon} />}
      <View style={[styles.texts, !icon && styles.inset, hasArtwork && styles.afterArtwork]}>
        <Body16 fontWeight="medium" color={look.title} textAlign={textAlign}>
          {title}
        </Body16>
        {subTitle ? (
          <Caption color={look.subTitle} textAlign={textAlign}>
            {subTitle}
          </Caption>
        ) : null}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
  },
  disabled: { opacity: 0.4 },
  texts: { flexShrink: 1 },
  inset: { paddingHorizontal: spacing.xs },
  afterArtwork: { marginLeft: spacing.xs },
});
