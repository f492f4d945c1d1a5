import {
  Avatar,
  Body16,
  colors,
  Localizer,
  normalizePx,
  ProBadge,
  Rating,
  radius,
  spacing,
  Tag,
} from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';
import type { Offer } from '../../store/actions/jobs';

interface ListJobberProps {
  firstName?: string;
  avatar?: string | null;
  rate?: number;
  nbRates?: number;
  price?: number | null;
  state?: Offer['state'];
  isPro?: boolean;
  topJobber?: boolean;
  /** Dims the name and the rating. */
  canceled?: boolean;
  unavailable?: boolean;
  /** In a request's card the row has no border. */
  fromJobsHome?: boolean;
}

const stateTags = {
  selected: { text: 'common.reserved', type: 'muted', icon: 'calendar-solid' },
  paid: { text: 'MyWalletTransactionDetails.paid', type: 'success', icon: 'check-circle-solid' },
  canceled: { text: 'MyWalletTransactionDetails.canceled', type: 'danger', icon: 'user-times-solid' },
} as const;

const StateTag = ({ state, unavailable }: Pick<ListJobberProps, 'state' | 'unavailable'>) => {
  const tag = state && stateTags[state];
  if (tag) return <Tag.Small type={tag.type} icon={tag.icon} title={t(tag.text)} />;
  return unavailable && <Tag.Small type="warning" title={t('jobberCardOffer.notAvailable')} />;
};

/** A booked jobber, with the price and how far its payment is. */
export const ListJobber = ({ firstName, nbRates = 0, price, ...jobber }: ListJobberProps) => (
  <View style={[styles.row, !jobber.fromJobsHome && styles.bordered]}>
    <Avatar uri={jobber.avatar} name={firstName} size={normalizePx(48)} secureBadge topJobber={jobber.topJobber} />
    <View style={[styles.texts, jobber.canceled && styles.dimmed]}>
      <View style={styles.name}>
        <Body16 fontWeight="medium" numberOfLines={1} style={styles.shrinking}>
          {firstName}
        </Body16>
        {jobber.isPro && <ProBadge width={normalizePx(32)} height={normalizePx(18)} />}
      </View>
      <Rating rate={jobber.rate} nbRates={nbRates} rightCaption={t('jobberRate.nbRate', { count: nbRates })} />
    </View>
    <View style={styles.end}>
      {typeof price === 'number' && <Body16 fontWeight="medium">{Localizer.toSmartCurrency(price)}</Body16>}
      <StateTag state={jobber.state} unavailable={jobber.unavailable} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginHorizontal: spacing.m },
  bordered: { padding: spacing.sm, borderWidth: 1, borderColor: colors.gray50, borderRadius: radius.medium },
  texts: { flex: 1, alignItems: 'flex-start' },
  dimmed: { opacity: 0.4 },
  name: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  shrinking: { flexShrink: 1 },
  end: { alignItems: 'flex-end', gap: normalizePx(5) },
});
