import { Localizer } from '@tornelo/tornelo-ui';
import { Page } from '../../components/page/Page';
import { t } from '../../services/localizer';
import { sitePage } from '../../services/settings';
import { WebPage } from './WebPage';

export const TrustAndSecurityScreen = () => {
  const title = t('common.trustAndsecurity');
  return (
    <Page title={title} scrolls={false}>
      <WebPage url={sitePage(Localizer.country, 'confiance-securite')} title={title} />
    </Page>
  );
};
