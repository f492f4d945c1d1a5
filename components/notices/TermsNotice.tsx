import { Caption, InlineLink } from '@tornelo/tornelo-ui';
import { Localizer, t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import { sitePage } from '../../services/settings';

const openTerms = () =>
  navigate('WebView', { url: sitePage(Localizer.country, 'customer-terms'), headerTitle: t('common.cgv') });

/** The terms that a customer accepts by registering. */
export const TermsNotice = () => (
  <Caption color="muted">
    {t('notLoggedSignupStep2.cgu1')}{' '}
    <InlineLink fontWeight="semibold" onPress={openTerms}>
      {t('notLoggedSignupStep2.cgu2')}
    </InlineLink>
  </Caption>
);
