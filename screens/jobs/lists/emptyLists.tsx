import { ButtonV2, NoResults, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';
import emptyChat from '../../../assets/home/emptyChat.png';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';

const AskForService = ({ Button = ButtonV2.Medium }) => (
  <Button title={t('common.needService')} onPress={() => navigate('SearchCategory')} containerStyle={styles.button} />
);

export const NoJobs = ({ small = false }) => (
  <NoResults
    title={t('noResults.ticket')}
    body={t('noResult.myJobsSubtitle')}
    renderButton={<AskForService Button={small ? ButtonV2.XSmall : ButtonV2.Medium} />}
    containerStyle={styles.empty}
  />
);

export const NoDiscussions = () => (
  <NoResults
    image={emptyChat}
    title={t('noResults.noDiscussion')}
    body={t('noResults.noDiscussionSubtitle')}
    renderButton={<AskForService />}
    containerStyle={styles.empty}
  />
);

const styles = StyleSheet.create({
  empty: { flexGrow: 0, marginHorizontal: spacing.m, paddingBottom: spacing.l },
  button: { marginTop: spacing.s },
});
