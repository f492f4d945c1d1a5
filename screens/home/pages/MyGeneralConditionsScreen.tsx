import { ListCompact, Localizer } from '@tornelo/tornelo-ui';
import { Page } from '../../../components/page/Page';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import { sitePage } from '../../../services/settings';

const TERMS = [
  ['cgu', 'notLoggedSignupStep2.cgu2'],
  ['cgv', 'notLoggedSignupStep2.cgu4'],
] as const;

/** Links to the terms of use and the terms of sale. */
export const MyGeneralConditionsScreen = () => (
  <Page title={t('common.cgv')} heading="bar">
    {TERMS.map(([path, title]) => (
      <ListCompact
        key={path}
        title={t(title)}
        showSeparator
        onPress={() => navigate('WebView', { url: sitePage(Localizer.country, path), headerTitle: t(title) })}
      />
    ))}
  </Page>
);
