import { useSelector } from 'react-redux';
import { Page } from '../../../components/page/Page';
import type { ScreenProps } from '../../../services/routeParams';
import { selectFaq } from '../../../store/faq';
import { childrenOf, entriesOf } from './entries';
import { EntryRows } from './rows';

/** A subject's sections, or a section's articles. */
export const MyHelpsListArticlesScreen = ({ route }: ScreenProps<'MyHelpsListArticles'>) => {
  const { dictionary } = useSelector(selectFaq);
  const entry = dictionary[route.params.itemId];
  return <Page title={entry?.name}>{entry && <EntryRows entries={entriesOf(dictionary, childrenOf(entry))} />}</Page>;
};
