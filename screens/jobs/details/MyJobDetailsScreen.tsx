import { NewDivider } from '@tornelo/tornelo-ui';
import { useSelector } from 'react-redux';
import { Unloaded } from '../../../components/page/Unloaded';
import { usePageTitle } from '../../../components/page/usePageTitle';
import { useRequestOnFocus } from '../../../components/page/useRequestOnFocus';
import type { ScreenProps } from '../../../services/routeParams';
import { selectJobs } from '../../../store/jobs';
import { JobOffersBlock } from './JobOffersBlock';
import { JobRequestBlock } from './JobRequestBlock';
import { ScrollPanelWithCover } from './ScrollPanelWithCover';
import { useAskForNotifications } from './useAskForNotifications';

/** One request: what was asked, and who has answered. */
export const MyJobDetailsScreen = ({ route: { params } }: ScreenProps<'MyJobDetails'>) => {
  const { jobId } = params;
  const job = useSelector(selectJobs).details[jobId];
  const load = useRequestOnFocus({ type: 'GET_JOB_DETAILS', jobId, sort: job?.sort }, { onForeground: true });
  usePageTitle(job?.title ?? params.jobName);
  useAskForNotifications(params.askForNotification);

  return (
    <ScrollPanelWithCover
      {...params}
      subCategoryId={params.subCategoryId ?? job?.subcategory}
      categoryId={params.categoryId ?? job?.category}
      jobId={jobId}
      load={load}
    >
      {job ? (
        <>
          <JobRequestBlock job={job} />
          <NewDivider.Section />
          <JobOffersBlock job={job} />
        </>
      ) : (
        <Unloaded load={load} />
      )}
    </ScrollPanelWithCover>
  );
};
