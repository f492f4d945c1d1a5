import { Selectable, SidewaysRow, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';
import { categoryName } from '../../../categories/categoryName';
import { t } from '../../../services/localizer';
import type { JobberPublicProfile, RateFilter } from './useJobberProfile';

interface RateFiltersProps {
  profile: JobberPublicProfile;
  filter: RateFilter;
  onChange: (filter: RateFilter) => void;
  /** Only an offer has a category to filter by. */
  byCategory: boolean;
  /** In the sheet, a category without ratings can't be chosen. */
  inSheet?: boolean;
}

const counted = (title: string | number, count: number) => (count > 0 ? `${title} (${count})` : String(title));
const chip = { size: 'small', role: 'checkbox' } as const;

/** Filters the ratings by the offer's category or by stars. A second press on a chip clears its filter. */
export const RateFilters = ({ profile, filter, onChange, byCategory, inSheet }: RateFiltersProps) => {
  const { category, rates_count_for_rate: byStars } = profile;
  const inCategory = profile.rates_count_for_category ?? 0;
  const name = categoryName(category);
  return (
    <SidewaysRow showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
      {byCategory && name ? (
        <Selectable
          {...chip}
          title={inSheet ? counted(name, inCategory) : `${name} (${inCategory})`}
          disabled={inSheet && !inCategory}
          selected={!!filter.category}
          onPress={() => onChange(filter.category ? {} : { category })}
        />
      ) : null}
      {Object.values(byStars ?? {}).map((count, position) => {
        const rate = 5 - position;
        return (
          <Selectable
            {...chip}
            key={rate}
            icon="star-solid"
            title={counted(rate, count)}
            accessibilityLabel={counted(t('profile.stars', { rate }), count)}
            disabled={!count}
            selected={filter.rate === rate}
            onPress={() => onChange(filter.rate === rate ? {} : { rate })}
          />
        );
      })}
    </SidewaysRow>
  );
};

const styles = StyleSheet.create({
  chips: { gap: spacing.s, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
});
