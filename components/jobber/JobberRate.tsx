import { Body14, getRateColor, Icon, Localizer, spacing } from '@tornelo/tornelo-ui';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../services/localizer';

interface JobberRateProps {
  rate?: number;
  nbRates?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The average rating in its colour, and the number of ratings. */
export const JobberRateMemoized = memo(({ rate = 0, nbRates = 0, containerStyle }: JobberRateProps) => (
  <View style={[styles.row, containerStyle]}>
    <Icon name="star-solid" color={getRateColor(rate)} />
    <Body14 fontWeight="semibold" color={getRateColor(rate)}>
      {Localizer.toSmartFloatNumber(rate)}
    </Body14>
    <Body14 color="muted" numberOfLines={1}>
      {t('jobberRate.nbRate', { count: nbRates })}
    </Body14>
  </View>
));

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs } });
