import { Body16, colors, NewDivider, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../services/localizer';

/** Shown between two ways to answer the same question. */
export const OrSeparator = () => (
  <View style={styles.or}>
    <NewDivider.Semi containerStyle={styles.line} />
    <Body16 color="muted" style={styles.text}>
      {t('common.or')}
    </Body16>
  </View>
);

const styles = StyleSheet.create({
  or: { alignItems: 'center', justifyContent: 'center', marginVertical: spacing.m },
  line: { position: 'absolute', left: 0, right: 0 },
  text: { paddingHorizontal: spacing.sm, backgroundColor: colors.white },
});
