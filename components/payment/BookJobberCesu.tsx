import { Icon, ListToggle } from '@tornelo/tornelo-ui';
import { Localizer, t } from '../../services/localizer';
import type { CesuEligibility } from '../../store/actions/offers';

const subtitles = {
  eligible: 'bookJobberCesu.eligible',
  not_eligible_category: 'bookJobberCesu.notEligibleCategory',
  not_eligible_jobber_pro: 'bookJobberCesu.notEligibleJobber',
} as const;

interface BookJobberCesuProps {
  cesuEligibility: CesuEligibility;
  amount?: number | null;
  selected: boolean;
  showSeparator?: boolean;
  onToggleValueChange: (selected: boolean) => void;
}

/** A switch for paying with CESU vouchers that says why it can't be used. */
export const BookJobberCesu = ({ cesuEligibility, amount, onToggleValueChange, ...row }: BookJobberCesuProps) => (
  <ListToggle
    {...row}
    LeftComponent={<Icon name="ticket" size="large" color="primary500" />}
    title={t('bookJobberCesu.title')}
    subtitle={t(subtitles[cesuEligibility] ?? subtitles.eligible)}
    rightValue={Localizer.toSmartCurrency(amount ?? 0)}
    clickable={cesuEligibility === 'eligible'}
    onChange={onToggleValueChange}
  />
);
