import {
  Body14,
  Body18,
  ButtonV2,
  colors,
  H2,
  Icon,
  Localizer,
  RoundButton,
  radius,
  spacing,
  Tag,
  useWindow,
} from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';

const looks = {
  wallet: { color: 'primary500', icon: 'wallet', buttonIcon: 'double-arrow' },
  cesu: { color: 'primary800', icon: 'ticket', buttonIcon: 'plus' },
  ticket: { color: 'primary800', icon: 'ticket', buttonIcon: 'scanner' },
} as const;

interface WalletCardProps {
  type?: keyof typeof looks;
  title?: string;
  amount?: number | null;
  /** Sent, and not yet usable. */
  processingAmount?: number | null;
  description?: string;
  buttonTitle?: string;
  onPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  fullWidth?: boolean;
  onShowWalletDetails?: () => void;
}

/** A balance that is not known yet must not read as an empty one. */
export const formatBalance = (amount?: number | null) =>
  typeof amount === 'number' ? Localizer.toSmartCurrency(amount) : '–';

/** One balance, and what can be done with it. */
export const WalletCard = ({
  type = 'wallet',
  title,
  processingAmount,
  fullWidth,
  onShowWalletDetails,
  ...card
}: WalletCardProps) => {
  const { color, icon, buttonIcon } = looks[type];
  const { width } = useWindow();
  return (
    <View
      style={[styles.card, { backgroundColor: colors[color], width: fullWidth ? width - 2 * spacing.m : width * 0.7 }]}
    >
      <View style={styles.line}>
        <Body18 color="white" fontWeight="medium" style={styles.wide}>
          {title}
        </Body18>
        <Icon name={icon} size="xlarge" color="white" />
      </View>
      <View style={styles.line}>
        <H2 color="white">{formatBalance(card.amount)}</H2>
        {type === 'wallet' && onShowWalletDetails && (
          <RoundButton
            size="small"
            icon="question-circle-solid"
            iconColor="white"
            accessibilityLabel={t('payment.about', { subject: title ?? '' })}
            onPress={onShowWalletDetails}
          />
        )}
        {!!processingAmount && processingAmount > 0 && (
          <Tag.Small
            type="muted"
            title={`+${t('myCesu.waitingAmount', { amount: Localizer.toSmartCurrency(processingAmount) })}`}
            containerStyle={styles.waiting}
          />
        )}
      </View>
      <Body14 color="white" numberOfLines={2} style={styles.description}>
        {card.description}
      </Body14>
      <ButtonV2.Small
        type="minimal"
        block={fullWidth}
        icon={buttonIcon}
        title={card.buttonTitle}
        disabled={card.disabled}
        loading={card.isLoading}
        onPress={card.onPress}
        override={{ Container: styles.button }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // On the smallest phones the longest button title needs more than the card's share of the window.
  card: { minWidth: 244, gap: spacing.xs, padding: spacing.m, borderRadius: radius.ml },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.xs },
  wide: { flex: 1 },
  waiting: { marginLeft: 'auto' },
  description: { flexGrow: 1, marginBottom: spacing.s },
  button: { paddingHorizontal: spacing.sm },
});
