import { Card, colors, Icon, List, normalizePx, radius, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';

/** Offers a free-form request when no category fits. */
export const PersonalRequestCard = ({ onPress }: { onPress: () => void }) => (
  <Card containerStyle={styles.card}>
    <List.Field
      title={t('searchCategory.personalRequestTitle')}
      subtitle={t('searchCategory.personalRequestSubtitle')}
      override={{ Subtitle: { fontWeight: 'medium' } }}
      LeftComponent={
        <View style={styles.pen}>
          <Icon name="edit" size="large" color="white" />
        </View>
      }
      containerStyle={styles.row}
      onPress={onPress}
    />
  </Card>
);

const styles = StyleSheet.create({
  card: { marginVertical: spacing.m },
  row: { padding: spacing.sm },
  pen: {
    width: normalizePx(48),
    height: normalizePx(48),
    borderRadius: radius.small,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray400,
  },
});
