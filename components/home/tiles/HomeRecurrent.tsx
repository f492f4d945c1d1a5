import { Avatar, Body16, Caption, normalizePx, Pressable, spacing, Tag } from '@tornelo/tornelo-ui';
import { Image, StyleSheet, View } from 'react-native';
import { CATEGORIES_COVER } from '../../../categories/covers';
import { fromNow } from '../../../services/time/dates';
import type { Job } from '../../../store/actions/jobs';

interface HomeRecurrentProps {
  jobTitle: string;
  avatar?: string | null;
  date: string;
  width: number;
  information: Job['informations'];
  categoryId: number;
  onPress: () => void;
}

const LETTERS_IN_A_ROW = 34;

/** The answers that fit on one line; "..." stands for the rest. */
export const tagsOf = (information: Job['informations']) => {
  const tags: string[] = [];
  for (const { key, value } of information) {
    if (tags.join('').length >= LETTERS_IN_A_ROW) return [...tags, '...'];
    tags.push(`${key} : ${value}`);
  }
  return tags;
};

/** An earlier request, to ask for again. */
export const HomeRecurrent = ({
  jobTitle,
  avatar,
  date,
  width,
  information,
  categoryId,
  onPress,
}: HomeRecurrentProps) => {
  const cover = CATEGORIES_COVER[categoryId];
  return (
    <Pressable onPress={onPress} containerStyle={{ width, gap: spacing.xs }}>
      {cover && <Image source={cover} style={{ width, height: (width * 130) / 350, borderRadius: normalizePx(8) }} />}
      <View style={styles.row}>
        <Body16 fontWeight="medium" style={styles.title}>
          {jobTitle}
        </Body16>
        <Avatar uri={avatar} size={normalizePx(24)} />
      </View>
      <View style={styles.row}>
        {tagsOf(information).map((title) => (
          <Tag.Small key={title} type="white" title={title} />
        ))}
      </View>
      <Caption color="muted">{fromNow(date)}</Caption>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, overflow: 'hidden' },
  title: { flex: 1 },
});
