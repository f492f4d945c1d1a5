import { Body16, Button, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../services/localizer';

/** A field's title, with a button that resets the field. */
export const TitleReset = ({ title, onReset }: { title: string; onReset?: () => void }) => (
  <View style={styles.row}>
    <Body16 color="muted" style={styles.title}>
      {title}
    </Body16>
    <Button type="link" fontWeight="semibold" titleColor="primary" title={t('common.resetDefault')} onPress={onReset} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, paddingHorizontal: spacing.m },
  title: { flex: 1 },
});
