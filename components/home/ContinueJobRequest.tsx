import { Body14, Body16, ButtonV2, Card, colors, normalizePx, RoundButton, spacing } from '@tornelo/tornelo-ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../services/localizer';

interface ContinueJobRequestProps {
  jobTitle: string;
  onPress: () => void;
  onClose: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Offers to go on with a request that was left unfinished, or to throw it away. */
export const ContinueJobRequest = ({ jobTitle, onPress, onClose, containerStyle }: ContinueJobRequestProps) => (
  <Card noShadow containerStyle={styles.card} override={{ Container: [containerStyle, styles.content] }}>
    <Body16 fontWeight="medium">
      {t('continueJobRequest.title').trimEnd()} "{jobTitle}"
    </Body16>
    <Body14 color="gray600" style={styles.subtitle}>
      {t('continueJobRequest.subtitle')}
    </Body14>
    <View style={styles.buttons}>
      <ButtonV2.XSmall type="secondary" title={t('continueJobRequest.buttonTitle')} onPress={onPress} />
      <RoundButton icon="trash" size="medium" iconColor="danger500" onPress={onClose} containerStyle={styles.bin} />
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { marginVertical: spacing.m },
  content: {
    padding: spacing.m,
    paddingRight: normalizePx(40),
    borderWidth: 1,
    borderColor: colors.gray100,
  },
  subtitle: { marginTop: spacing.xs },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, marginTop: spacing.s },
  bin: { borderWidth: 1, borderColor: colors.gray100 },
});
