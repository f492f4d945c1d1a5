import { Button } from '@tornelo/tornelo-ui';
import { t } from '../../services/localizer';
import type { CesuCode } from '../../services/money/cesuCodes';
import { navigate } from '../../services/navigation';

export interface ManualEntryProps {
  tickets: CesuCode[];
  onCesuAdded: (ticket: CesuCode) => void;
}

export const ManualEntryLink = ({ tickets, onCesuAdded }: ManualEntryProps) => (
  <Button
    center
    type="link"
    titleColor="primary500"
    title={t('cesu.addTicketManually')}
    onPress={() => navigate('AddCESUManually', { cesu: tickets, onCesuAdded })}
  />
);
