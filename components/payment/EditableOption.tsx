import { Button, spacing } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';

/** The row of a way to pay in a sheet, with a link to replace the card or account that it holds. */
export const EditableOption = ({ onEdit, children }: { onEdit?: () => void; children: ReactNode }) => (
  <View>
    {children}
    {/* Laid over the row: inside it, screen readers would not reach the link. */}
    {onEdit && (
      <View style={styles.edit}>
        <Button type="link" size="small" titleColor="primary500" title={t('common.edit')} onPress={onEdit} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  edit: { position: 'absolute', top: 0, bottom: 0, right: spacing.xl, justifyContent: 'center' },
});
