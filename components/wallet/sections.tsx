import { List, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';
import { dateToString } from '../../services/time/dates';
import { useHour } from '../../services/time/useHour';

/** Groups records by title, in the order in which the titles first appear. */
export const getSectionsFromData = <Item, Title>(items: readonly Item[], titleOf: (item: Item) => Title) =>
  [...new Set(items.map(titleOf))].map((title) => ({ title, data: items.filter((item) => titleOf(item) === title) }));

/** The rows of one list, day by day. Each day's first row carries the date for the section title. */
export const byDay = <Item extends { date: string }>(items: readonly Item[]) =>
  getSectionsFromData(items, ({ date }) => date).flatMap(({ title, data }) =>
    data.map((record, place) => ({ record, day: place === 0 ? title : undefined })),
  );

export const DayTitle = ({ day, isFirst }: { day?: string; isFirst: boolean }) => {
  'use no memo';
  useHour();
  if (!day) return null;
  return <List.Title.Subtitle title={dateToString(day)} containerStyle={isFirst ? styles.first : styles.later} />;
};

const styles = StyleSheet.create({
  first: { paddingTop: spacing.s },
  later: { paddingTop: spacing.ml },
});
