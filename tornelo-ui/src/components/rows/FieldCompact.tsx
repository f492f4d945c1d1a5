import { Platform, StyleSheet, View } from 'react-native';
import { Localizer } from '../../texts/localizer';
import { Body16, Body18, type Color, type FontWeight } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { RoundButton } from '../buttons/RoundButton';
import { FieldCommon, type FieldCommonProps } from './FieldCommon';

interface FieldCompactProps extends Omit<FieldCommonProps, 'TitleComponent' | 'style'> {
  title?: string;
  titleColor?: Color;
  titleFontWeight?: FontWeight;
  /** Drawn when there is no `RightComponent`. */
  rightValue?: string;
  rightValueColor?: Color;
  rightValueFontWeight?: FontWeight;
  bigFont?: boolean;
  /** Puts a button after the title that removes the code. */
  isPromoCode?: boolean;
  onRemovePromoCode?: () => void;
  showInfos?: boolean;
  onInfosPress?: () => void;
  clickable?: boolean;
  /** Dims the row, which still takes presses. */
  disabled?: boolean;
}

/** A line of a summary: what it is and how much it costs. */
export const FieldCompact = ({
  title,
  titleColor = 'muted',
  titleFontWeight = 'regular',
  rightValue,
  rightValueColor = 'body',
  rightValueFontWeight = 'medium',
  bigFont = false,
  isPromoCode,
  onRemovePromoCode,
  showInfos,
  onInfosPress,
  clickable = true,
  disabled,
  onPress,
  RightComponent,
  ...row
}: FieldCompactProps) => {
  const Text = bigFont ? Body18 : Body16;
  return (
    <FieldCommon
      {...row}
      onPress={clickable ? onPress : undefined}
      style={[styles.row, disabled && styles.disabled]}
      TitleComponent={
        <View style={styles.title}>
          <Text numberOfLines={1} color={titleColor} fontWeight={titleFontWeight} style={styles.text}>
            {title}
          </Text>
          {isPromoCode && (
            <RoundButton
              size="small"
              icon="times"
              iconColor="gray600"
              onPress={onRemovePromoCode}
              accessibilityLabel={`${Localizer.t('tnl.common.remove2')} ${title ?? ''}`}
            />
          )}
          {showInfos && (
            <RoundButton
              size="small"
              icon="question-circle-solid"
              iconColor="muted"
              onPress={onInfosPress}
              containerStyle={styles.infos}
            />
          )}
        </View>
      }
      RightComponent={
        RightComponent ?? (
          <Text textAlign="right" color={rightValueColor} fontWeight={rightValueFontWeight}>
            {rightValue}
          </Text>
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  row: { paddingVertical: spacing.s },
  disabled: { opacity: 0.5 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  text: { flexShrink: 1 },
  infos: { top: Platform.OS === 'android' ? 1 : 0 },
});
