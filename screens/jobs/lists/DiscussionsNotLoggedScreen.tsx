import { ScrollView } from 'react-native';
import { NoDiscussions } from './emptyLists';
import { ListTabs } from './ListTabs';

export const DiscussionsNotLoggedScreen = () => {
  const empty = (
    <ScrollView>
      <NoDiscussions />
    </ScrollView>
  );
  return <ListTabs of="discussions" inProgress={empty} ended={empty} />;
};
