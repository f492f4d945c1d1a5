import { useIsFocused } from '@react-navigation/native';
import { colors, Loader, NewDivider, spacing } from '@tornelo/tornelo-ui';
import { useEffect, useState } from 'react';
import { AppState, RefreshControl, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { ParamsOf } from '../../../services/routeParams';
import { selectJobs } from '../../../store/jobs';
import { selectLoading } from '../../../store/loading';
import { useDispatch } from '../../../store/useDispatch';
import { JobOffersBlock } from './JobOffersBlock';
import { JobRequestBlock } from './JobRequestBlock';
import { ScrollPanelWithCover } from './ScrollPanelWithCover';
import { useAskForNotifications } from './useAskForNotifications';

/** One request: what was asked, and who has answered. */
export const MyJobDetailsScreen = ({ route: { params } }: { route: { params: ParamsOf<'MyJobDetails'> } }) => {
  const jobId = Number(params.jobId);
  const job = useSelector(selectJobs).details[jobId];
  const isLoading = useSelector(selectLoading('getJobDetails'));
  const [isPulled, setPulled] = useState(false);
  const isFocused = useIsFocused();
  const dispatch = useDispatch();
  useAskForNotifications(params.askForNotification);

  const load = () => dispatch({ type: 'GET_JOB_DETAILS', jobId, sort: job?.sort });
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, jobId]);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') load();
    });
    return () => listener.remove();
  }, [jobId, job?.sort]);
  useEffect(() => {
    if (!isLoading) setPulled(false);
  }, [isLoading]);

  const refresh = () => {
    setPulled(true);
    load();
  };
  return (
    <ScrollPanelWithCover
      {...params}
      subCategoryId={params.subCategoryId ?? job?.subcategory}
      categoryId={params.categoryId ?? job?.category}
      refreshControl={<RefreshControl refreshing={isPulled} onRefresh={refresh} tintColor={colors.primary500} />}
    >
      {job ? (
        <>
          <JobRequestBlock job={job} />
          <NewDivider.Section />
          <JobOffersBlock job={job} />
        </>
      ) : (
        <Loader visible={isLoading} size="large" color="primary" containerStyle={styles.wait} />
      )}
    </ScrollPanelWithCover>
  );
};

const styles = StyleSheet.create({ wait: { paddingVertical: spacing.xl } });
