import { ScrollView } from 'react-native';
import { NoJobs } from './emptyLists';
import { ListTabs } from './ListTabs';

export const MyJobsNotLoggedScreen = () => {
  const empty = (
    <ScrollView>
      <NoJobs />
    </ScrollView>
  );
  return <ListTabs of="jobs" inProgress={empty} ended={empty} />;
};
