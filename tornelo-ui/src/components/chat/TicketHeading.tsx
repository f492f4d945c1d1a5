import { StyleSheet, View } from 'react-native';
import { normalizePx } from '../../theme/screen';
import { Body16, Caption } from '../../theme/text';
import { spacing } from '../../theme/theme';

interface TicketHeadingProps {
  title?: string;
  /** Already formatted. */
  createdAt?: string;
}

/** The line above a ticket's text: its author or subject, and its date. */
export const TicketHeading = ({ title, createdAt }: TicketHeadingProps) => (
  <View style={styles.line}>
    <Body16 fontWeight="medium" numberOfLines={1} style={styles.title}>
      {title}
    </Body16>
    <Caption color="gray600" style={styles.date}>
      {createdAt}
    </Caption>
  </View>
);

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch', flexDirection: 'row', gap: spacing.s, marginBottom: spacing.xs },
  title: { flex: 1 },
  date: { top: normalizePx(3) },
});
