import { Icon, normalizePx } from '@tornelo/tornelo-ui';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

/** The logo of a way to pay; without one, a plain card. */
export const PaymentLogo = ({ icon }: { icon?: ImageSourcePropType }) =>
  icon ? (
    <Image source={icon} style={styles.logo} />
  ) : (
    <View style={[styles.logo, styles.plain]}>
      <Icon name="credit-card" size="large" color="primary500" />
    </View>
  );

const styles = StyleSheet.create({
  logo: { width: normalizePx(30), height: normalizePx(20) },
  plain: { alignItems: 'center', justifyContent: 'center' },
});
