import { NewDivider } from '@tornelo/tornelo-ui';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { ScrollPanelWithCover } from '../../../components/cards/ScrollPanelWithCover';
import { Unloaded } from '../../../components/page/Unloaded';
import { usePageTitle } from '../../../components/page/usePageTitle';
import { useRequestOnFocus } from '../../../components/page/useRequestOnFocus';
import type { ScreenProps } from '../../../services/routeParams';
import { selectJobs } from '../../../store/jobs';
import { JobOffersBlock } from './JobOffersBlock';
import { JobRequestBlock } from './JobRequestBlock';
import { PrivateJobberSheet, type PrivateJobberSheetHandle } from './PrivateJobberSheet';
import { useAskForNotifications } from './useAskForNotifications';

/** One request: what was asked, and who has answered. */
export const MyJobDetailsScreen = ({ route: { params } }: ScreenProps<'MyJobDetails'>) => {
  const { jobId } = params;
  const job = useSelector(selectJobs).details[jobId];
  // The customer's sort order lasts for this visit only.
  const [hasLoaded, setLoaded] = useState(false);
  const load = useRequestOnFocus(
    {
      type: 'GET_JOB_DETAILS',
      jobId,
      sort: (hasLoaded && job?.sort) || 'recommended',
      callback: () => setLoaded(true),
    },
    { onForeground: true },
  );
  const privateSheet = useRef<PrivateJobberSheetHandle>(null);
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
          <JobRequestBlock job={job} onPrivateJobberPress={() => privateSheet.current?.open('menu')} />
          <NewDivider.Cell />
          <JobOffersBlock job={job} onPublish={() => privateSheet.current?.open('publication')} />
          {job.private_jobber && <PrivateJobberSheet ref={privateSheet} jobId={jobId} jobber={job.private_jobber} />}
        </>
      ) : (
        <Unloaded load={load} />
      )}
    </ScrollPanelWithCover>
  );
};
