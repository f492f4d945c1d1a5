import { Icon, ListToggle, spacing } from '@tornelo/tornelo-ui';
import { Localizer, t } from '../../services/localizer';

interface BookJobberDeclarationProps {
  firstName: string;
  /** The social charges that it adds. */
  taxes: number;
  priceAfter50pCredit: number;
  eligibleForCredit?: boolean;
  optional?: boolean;
  selected: boolean;
  showSeparator?: boolean;
  onToggleValueChange: (selected: boolean) => void;
}

/** The switch by which the customer has the jobber declared. */
export const BookJobberDeclaration = ({
  firstName,
  taxes,
  priceAfter50pCredit,
  eligibleForCredit,
  optional,
  onToggleValueChange,
  ...row
}: BookJobberDeclarationProps) => (
  <ListToggle
    {...row}
    LeftComponent={<Icon name="document" size="large" color="primary500" />}
    title={t(optional ? 'bookJobberDeclaration.titleOptionnal' : 'bookJobberDeclaration.title', { firstName })}
    subtitle={t('bookJobberDeclaration.subtitle', { firstName, value: Localizer.toSmartCurrency(taxes) })}
    linkTitle={
      eligibleForCredit
        ? t('bookJobberDeclaration.linkTitle', { value: Localizer.toSmartCurrency(priceAfter50pCredit) })
        : undefined
    }
    onChange={onToggleValueChange}
    containerStyle={{ marginTop: spacing.s }}
  />
);
