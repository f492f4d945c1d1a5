import { Divider, FaqParser, List, NoResults, spacing, storedValue } from '@tornelo/tornelo-ui';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Page } from '../../../components/page/Page';
import { Unloaded } from '../../../components/page/Unloaded';
import { NewTicketRow } from '../../../components/support/contactRows';
import { SupportRating } from '../../../components/support/SupportRating';
import { useAuth } from '../../../services/account/AuthContext';
import { t } from '../../../services/localizer';
import { navigate, push } from '../../../services/navigation';
import type { ScreenProps } from '../../../services/routeParams';
import { routes, tabs } from '../../../services/routes';
import { selectFaq } from '../../../store/faq';
import { useDispatch } from '../../../store/useDispatch';
import { useHelpCentre } from './useHelpCentre';

/** An article names its routes as text; the parser follows only those that exist. */
const navigation = { navigate, push } as ComponentProps<typeof FaqParser>['navigation'];
const routeNames = Object.keys({ ...tabs, ...routes });

export const MyHelpsItemScreen = ({ route }: ScreenProps<'MyHelpsItem'>) => {
  const article = useSelector(selectFaq).dictionary[route.params.articleId];
  const { userToken } = useAuth();

  return (
    <Page title={article?.name}>
      {article ? (
        <>
          <View style={styles.article}>
            <FaqParser
              value={article.body ?? ''}
              navigation={navigation}
              routeNames={routeNames}
              redirectionRoute="MyHelpsItem"
              userConnected={userToken}
              style={styles.body}
            />
            {/* Not the route's id, which is text after a link: the earlier vote would go unnoticed. */}
            <Vote articleId={article.zendesk_id} />
          </View>
          <Divider size="small" />
          <List.Title.Subtitle title={t('faq.contactLabel')} />
          <NewTicketRow />
        </>
      ) : (
        <MissingArticle />
      )}
    </Page>
  );
};

/** Other pages open articles before the help centre has been loaded. */
const MissingArticle = () => {
  const load = useHelpCentre();
  return load.status === 'ready' ? <NoResults title={t('common.noResult')} /> : <Unloaded load={load} />;
};

const checkCanVoteArticle = async (articleId: number) => {
  const voted = await storedValue<unknown>('votedArticles');
  return !(Array.isArray(voted) && voted.includes(articleId));
};

const Vote = ({ articleId }: { articleId: number }) => {
  const [canVote, setCanVote] = useState(false);
  const dispatch = useDispatch();
  useEffect(() => void checkCanVoteArticle(articleId).then(setCanVote), [articleId]);

  if (!canVote) return null;
  return (
    <SupportRating
      title={t('supportRating.title')}
      successTitle={t('supportRating.success')}
      leftButtonTitle={t('supportRating.no')}
      rightButtonTitle={t('supportRating.yes')}
      onLeftButtonPress={() => dispatch({ type: 'FAQ_DOWN_VOTE', articleId })}
      onRightButtonPress={() => dispatch({ type: 'FAQ_UP_VOTE', articleId })}
    />
  );
};

const styles = StyleSheet.create({
  article: { gap: spacing.m, marginBottom: spacing.ml },
  body: { paddingHorizontal: spacing.m },
});
