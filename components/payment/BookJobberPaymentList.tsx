import { Body16, BottomModal, type BottomModalHandle, List, ListCheckbox, normalize } from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import type { CardKind, PaymentType, RegisteredCard } from '../../store/actions/offers';
import { EditableOption } from './EditableOption';
import { PaymentLogo } from './PaymentLogo';
import { formatCreditCard, getPaymentMethods, type PaymentMethod, paymentMethodOf } from './paymentMethods';
import type { PaymentChoice } from './usePaymentChoice';

interface BookJobberPaymentListProps extends PaymentChoice {
  /** False when nothing is left to pay. */
  needCreditCard: boolean;
  onPaymentChange: (kind: PaymentType, card?: RegisteredCard) => void;
  rowStyle?: StyleProp<ViewStyle>;
}

const subtitleOf = (kind?: PaymentType) => (kind === 'paypal' ? t('paypal.4xPayment') : undefined);

/** The chosen way to pay, and the sheet in which it is changed. */
export const BookJobberPaymentList = ({
  creditCard,
  paymentType,
  cardType,
  availablePaymentMethods,
  needCreditCard,
  onPaymentChange,
  rowStyle,
}: BookJobberPaymentListProps) => {
  const sheet = useRef<BottomModalHandle>(null);
  const methods = getPaymentMethods().filter(
    ({ type }) => type === 'visa_mastercard' || availablePaymentMethods?.includes(type),
  );
  const chosen = paymentMethodOf(paymentType);
  const cardLabel = creditCard && formatCreditCard(creditCard.cardNumber);
  // While no method is chosen the saved card pays, so the row names it.
  const title = chosen && !chosen.canEdit ? chosen.title : cardLabel;
  const logo = (chosen ?? (creditCard && paymentMethodOf(cardType)))?.icon;
  const holdsCard = ({ canEdit, value }: PaymentMethod) => canEdit && !!creditCard && value.includes(cardType ?? '');

  const addCard = (creditCardType: CardKind) =>
    sheet.current?.close(() =>
      navigate('AddCreditCard', { creditCardType, onSuccess: (card) => onPaymentChange(creditCardType, card) }),
    );

  const choose = (method: PaymentMethod) => {
    if (method.canEdit && !holdsCard(method)) return addCard(method.type);
    onPaymentChange(method.type);
    sheet.current?.close();
  };

  return (
    <>
      <List.Large
        divider
        title={title ?? 'Ajouter un moyen de paiement'}
        subtitle={subtitleOf(paymentType)}
        override={{ Title: { fontWeight: chosen || title ? 'medium' : 'regular' } }}
        LeftComponent={<PaymentLogo icon={logo} />}
        RightComponent={
          creditCard && (
            <Body16 color="primary500" fontWeight="medium">
              {t('common.edit')}
            </Body16>
          )
        }
        chevron={!creditCard}
        disabled={!needCreditCard}
        onPress={() => sheet.current?.open()}
        containerStyle={rowStyle}
      />
      <BottomModal ref={sheet} title={t('common.paymentMethod')}>
        {methods.map((method) => (
          <EditableOption
            key={method.type}
            onEdit={method.canEdit && holdsCard(method) ? () => addCard(method.type) : undefined}
          >
            <ListCheckbox
              showSeparator
              title={holdsCard(method) ? cardLabel : method.title}
              subtitle={subtitleOf(method.type)}
              selected={method.type === paymentType}
              LeftComponent={<PaymentLogo icon={method.icon} />}
              onChange={() => choose(method)}
              containerStyle={styles.method}
            />
          </EditableOption>
        ))}
      </BottomModal>
    </>
  );
};

const styles = StyleSheet.create({
  method: { minHeight: normalize(60) },
});
