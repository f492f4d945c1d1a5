import { Avatar, Icon, type IconName, List, normalizePx, spacing } from '@tornelo/tornelo-ui';
import defaultJob from '../../../assets/pictures/defaultJob.png';
import { navigate, push } from '../../../services/navigation';
import { EVENTS, logEventWithProperties } from '../../../services/reports/analytics';
import type { HelpEntry, HelpJob } from '../../../store/actions/help';
import { childrenOf } from './entries';

const SUBJECT_ICONS: Record<number, IconName> = {
  360002758779: 'user',
  360002755580: 'work',
  360002755620: 'credit-card',
  360002766819: 'shield-half',
  360002766839: 'times-circle',
};

const getCatIcon = ({ zendesk_id }: HelpEntry) => SUBJECT_ICONS[zendesk_id] ?? 'document';

const open = (entry: HelpEntry) => {
  logEventWithProperties(EVENTS.showFaqArticle, { article: entry.name });
  if (childrenOf(entry)) push('MyHelpsListArticles', { itemId: entry.zendesk_id });
  else navigate('MyHelpsItem', { articleId: entry.zendesk_id });
};

/** Subjects, sections or articles. */
export const EntryRows = ({ entries, withIcons }: { entries: HelpEntry[]; withIcons?: boolean }) =>
  entries.map((entry) => (
    <List.Compact
      key={entry.zendesk_id}
      title={entry.name}
      LeftComponent={withIcons && <Icon name={getCatIcon(entry)} size="large" />}
      divider
      onPress={() => open(entry)}
    />
  ));

const AVATAR = normalizePx(48);

export const HelpJobRow = ({ job: { id, title, datetime, jobbers } }: { job: HelpJob }) => (
  <List.Large
    title={title}
    subtitle={datetime}
    LeftComponent={
      <Avatar
        size={AVATAR}
        uri={jobbers[0]?.avatar}
        name={jobbers[0]?.first_name}
        topJobber={jobbers[0]?.is_top_jobber}
        secureBadge
        defaultProfilePicture={defaultJob}
      />
    }
    divider
    override={{ Divider: { artworkSize: AVATAR + 2 * spacing.m } }}
    onPress={() => navigate('MyHelpsJobsDetails', { jobId: id })}
  />
);
