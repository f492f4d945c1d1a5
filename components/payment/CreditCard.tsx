import { colors, H2, radius, spacing } from '@tornelo/tornelo-ui';
import { Image, StyleSheet, View } from 'react-native';
import { t } from '../../services/localizer';
import { getCardType } from '../../services/money/prices';
import type { CardKind } from '../../store/actions/offers';
import { ValueDisplay } from '../labels/ValueDisplay';
import { cardKinds } from './cardKinds';

const faces = {
  '': require('../../assets/payment/cards/neutral.png'),
  VISA: require('../../assets/payment/cards/visa.png'),
  MASTERCARD: require('../../assets/payment/cards/mastercard.png'),
  amex: require('../../assets/payment/cards/amex.png'),
  maestro: require('../../assets/payment/cards/maestro.png'),
};

const overBlanks = (typed: string, blanks: string) => typed + blanks.slice(typed.length);
const white = { labelColor: 'white', valueColor: 'white' } as const;

interface CreditCardProps {
  cardNumber: string;
  date: string;
  cvc: string;
  creditCardType: CardKind;
}

/** The card as it is typed. It only repeats the fields, so screen readers pass it by. */
export const CreditCard = ({ cardNumber, date, cvc, creditCardType }: CreditCardProps) => {
  const { placeholder, code } = cardKinds[creditCardType];
  const digits = [...cardNumber.replace(/\s/g, '')];
  const number = [...placeholder].map((place) => (place === ' ' ? place : (digits.shift() ?? place)));
  const face = faces[creditCardType === 'visa_mastercard' ? getCardType(cardNumber) : creditCardType];

  return (
    <View aria-hidden testID="CreditCard" style={styles.card}>
      <Image source={face} style={styles.face} />
      <View style={styles.number}>
        {number.map((character, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the cells never change order
          <H2 key={place} color="white" textAlign="center" style={styles.cell}>
            {character}
          </H2>
        ))}
      </View>
      <View style={styles.values}>
        <ValueDisplay {...white} label={t('cesu.validityDate')} value={overBlanks(date, '__/__')} />
        {code && <ValueDisplay {...white} label="CVC" value={overBlanks(cvc, '___')} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    aspectRatio: 1 / 0.62,
    justifyContent: 'flex-end',
    gap: spacing.ml,
    padding: spacing.ml,
    borderRadius: radius.ml,
    backgroundColor: colors.gray700,
    overflow: 'hidden',
  },
  face: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  number: { flexDirection: 'row' },
  cell: { flex: 1, minWidth: 0 },
  values: { flexDirection: 'row', gap: spacing.l },
});
