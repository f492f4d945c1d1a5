import {
  Body16,
  ButtonV2,
  Caption,
  colors,
  List,
  NoResults,
  normalizePx,
  Pressable,
  RoundButton,
  radius,
  SidewaysRow,
  spacing,
  TabView,
  Tag,
} from '@tornelo/tornelo-ui';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { categoryName } from '../../../categories/categoryName';
import { CATEGORIES_COVER } from '../../../categories/covers';
import { Page } from '../../../components/page/Page';
import { PagedList } from '../../../components/page/PagedList';
import { useRequestOnFocus } from '../../../components/page/useRequestOnFocus';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import type { ListedRelation } from '../../../store/actions/direct';
import { selectDirect } from '../../../store/direct';
import { RelationCard } from './RelationCard';

const addRelation = () => navigate('KavoroDirectInformation');

const renderRelation = ({ item }: { item: ListedRelation }) => (
  <RelationCard relation={item} onPress={() => navigate('KavoroDirectMyRelation', { relationId: item.id })} />
);

export const KavoroDirectListRelationScreen = () => {
  const { relation, suggested } = useSelector(selectDirect);
  const load = useRequestOnFocus({ type: 'GET_KAVORO_DIRECT_RELATION' });

  const running = () => (
    <PagedList
      data={relation.ongoing}
      load={load}
      renderItem={renderRelation}
      empty={<NoRelation />}
      footer={!!suggested?.length && <Suggestions categories={suggested} />}
    />
  );
  const ended = () => <PagedList data={relation.done} load={load} renderItem={renderRelation} />;

  return (
    <Page
      pull
      title={t('kavoroDirect.myRecurringServices')}
      scrolls={false}
      load={load}
      action={
        <RoundButton size="header" icon="plus" iconColor="primary" accessibilityLabel={ADD} onPress={addRelation} />
      }
    >
      <TabView
        renderScene={[
          { title: t('common.actives'), view: running },
          { title: t('common.olds'), view: ended },
        ]}
      />
    </Page>
  );
};

const ADD = 'Ajouter mon employé de maison';

const NoRelation = () => (
  <NoResults
    title="Aucun employé de maison"
    body={t('kavoroDirect.listRelation.emptyRelationDescription')}
    renderButton={<ButtonV2.Small type="tertiary" title={ADD} onPress={addRelation} />}
    containerStyle={styles.empty}
  />
);

const Suggestions = ({ categories }: { categories: number[] }) => (
  <>
    <List.Title.Heading title={t('kavoroDirect.suggestion')} />
    <SidewaysRow contentContainerStyle={styles.tiles}>
      {categories.map((id) => (
        <Pressable key={id} onPress={addRelation} containerStyle={styles.tile}>
          <View style={styles.cover}>
            {CATEGORIES_COVER[id] && <Image aria-hidden source={CATEGORIES_COVER[id]} style={styles.picture} />}
            <Tag.Medium type="white" icon="document-plus" title={t('kavoroDirect.addSubscription')} />
          </View>
          <View style={styles.faded}>
            <Body16 fontWeight="medium">{categoryName(id)}</Body16>
            <Caption>{t('kavoroDirect.recurrentSubscription')}</Caption>
          </View>
        </Pressable>
      ))}
    </SidewaysRow>
  </>
);

const styles = StyleSheet.create({
  empty: { marginHorizontal: 0 },
  tiles: { gap: spacing.sm, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  tile: { width: normalizePx(260), gap: spacing.s },
  cover: {
    height: normalizePx(110),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.large,
    backgroundColor: colors.gray50,
  },
  picture: { position: 'absolute', width: '100%', height: '100%', opacity: 0.5 },
  faded: { opacity: 0.5 },
});
