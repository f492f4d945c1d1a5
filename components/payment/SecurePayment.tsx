import { Body14, Icon, spacing } from '@tornelo/tornelo-ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../services/localizer';

export const SecurePayment = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.mark, containerStyle]}>
    <Icon name="lock" size="medium" color="gray600" />
    <Body14 color="gray600" fontWeight="medium">
      {t('common.securePayment')}
    </Body14>
  </View>
);

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
});
