import { Body16, spacing } from '@tornelo/tornelo-ui';
import { View } from 'react-native';
import { navigate } from '../../services/navigation';
import { formatToBirthDate } from '../../services/time/dates';
import type { Offer } from '../../store/actions/jobs';
import { TextLink } from '../labels/TextLink';

export const isSettled = ({ state }: Pick<Offer, 'state'>) => state === 'paid' || state === 'canceled';

/** When a settled offer was paid or refunded, with a link to its transaction. */
export const Settlement = ({ offer: { id, state, paid_at, canceled_at } }: { offer: Offer }) => {
  const [text, date] =
    state === 'paid' ? ['Le paiement a été effectué', paid_at] : ['Le paiement a été remboursé', canceled_at];
  return (
    <>
      <Body16 color="gray600">{date ? `${text} • ${formatToBirthDate(date)}` : text}</Body16>
      <View style={{ marginBottom: -spacing.s }}>
        <TextLink
          title="Voir le détails de la transaction"
          onPress={() => navigate('MyWalletTransactionDetails', { transactionId: id, type: 'offer' })}
        />
      </View>
    </>
  );
};
