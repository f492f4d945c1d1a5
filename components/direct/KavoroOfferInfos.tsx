import { Body16, Caption, H1, Localizer, normalizePx, spacing } from '@tornelo/tornelo-ui';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import basic from '../../assets/offers/planBasic.png';
import plus from '../../assets/offers/planPlus.png';
import { t } from '../../services/localizer';
import type { DirectPlan } from '../../store/actions/direct';
import { OFFERS } from './OFFERS';

interface KavoroOfferInfosProps {
  type?: DirectPlan;
  /** Per month. */
  price?: number | null;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A plan's name and what it costs. */
export const KavoroOfferInfos = ({ type = 'direct_basic', price, containerStyle }: KavoroOfferInfosProps) => (
  <View style={[styles.row, containerStyle]}>
    <Image source={type === 'direct_basic' ? basic : plus} style={styles.art} />
    <H1 numberOfLines={1} style={styles.name}>
      {OFFERS[type]?.name}
    </H1>
    <View style={styles.price}>
      {typeof price === 'number' && (
        <Body16 color="gray600" numberOfLines={1}>
          {t('kavoroDirect.pricePerMonth', { price: Localizer.toSmartCurrency(price) })}
        </Body16>
      )}
      <Caption color="gray600">Sans engagement</Caption>
    </View>
  </View>
);

const ART = normalizePx(60);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.m },
  art: { width: ART, height: ART },
  name: { flex: 1 },
  price: { alignItems: 'flex-end' },
});
