import { List } from '@tornelo/tornelo-ui';
import { useSelector } from 'react-redux';
import { Page } from '../../../components/page/Page';
import { PagedList } from '../../../components/page/PagedList';
import { useRequestOnFocus } from '../../../components/page/useRequestOnFocus';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import type { ScreenProps } from '../../../services/routeParams';
import type { DirectAction } from '../../../store/actions/direct';
import { selectDirect } from '../../../store/direct';

const follow = (relationId: number, { redirection, redirection_id: paymentId, url, title }: DirectAction) => {
  switch (redirection) {
    case 'direct_relation':
      return navigate('KavoroDirectMyRelation', { relationId });
    case 'direct_payments':
      return paymentId && navigate('KavoroDirectTransactionDetails', { relationId, paymentId });
    case 'subscription_payments':
      return paymentId && navigate('KavoroDirectSubscriptionDetails', { relationId, paymentId });
    case 'tax_certificates':
      return navigate('TaxCertificates');
    case 'webview':
      return url && navigate('WebView', { url, headerTitle: title });
  }
};

/** The latest events of a relation: one page of them. */
export const KavoroDirectHistoryScreen = ({ route }: ScreenProps<'KavoroDirectHistory'>) => {
  const { relationId } = route.params;
  const history = useSelector(selectDirect).history[relationId];
  const load = useRequestOnFocus({ type: 'GET_KAVORO_DIRECT_HISTORY', relationId, reset: true }, { once: !!history });

  return (
    <Page pull title={t('kavoroDirect.history.title')} scrolls={false} load={load}>
      <PagedList
        data={history?.direct_actions}
        load={load}
        renderItem={({ item }) => (
          <List.Large divider title={item.title} subtitle={item.date_time} onPress={() => follow(relationId, item)} />
        )}
      />
    </Page>
  );
};
