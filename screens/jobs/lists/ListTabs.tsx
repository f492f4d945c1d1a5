import { spacing, TabView } from '@tornelo/tornelo-ui';
import type { ReactElement } from 'react';
import type { Load } from '../../../components/page/load';
import { Page } from '../../../components/page/Page';
import { t } from '../../../services/localizer';

const titles = {
  jobs: { page: 'myJobs.headerTitle', ended: 'common.terminated3' },
  discussions: { page: 'common.discussion', ended: 'common.archiveds' },
} as const;

interface ListTabsProps {
  of: keyof typeof titles;
  /** A visitor has nothing to load. */
  load?: Load;
  onChange?: (tab: number) => void;
  inProgress: ReactElement;
  ended: ReactElement;
}

/** A tab with two lists: what is in progress, and what has ended. */
export const ListTabs = ({ of, load, onChange, inProgress, ended }: ListTabsProps) => (
  <Page title={t(titles[of].page)} heading="tab" scrolls={false} load={load} pull>
    <TabView
      onChange={onChange}
      containerStyle={{ marginTop: spacing.s }}
      renderScene={[
        { title: t('common.progress'), view: () => inProgress },
        { title: t(titles[of].ended), view: () => ended },
      ]}
    />
  </Page>
);
