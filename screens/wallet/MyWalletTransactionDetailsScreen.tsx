import { Page } from '../../components/page/Page';
import { useAnswer } from '../../components/page/useAnswer';
import { Api } from '../../requests/Api';
import { t } from '../../services/localizer';
import type { ScreenProps } from '../../services/routeParams';
import type { WalletTransactionDetails } from '../../store/actions/wallet';
import {
  type DetailsProps,
  OfferDetailsAdditionalInformation,
  OfferDetailsDocuments,
  OfferDetailsHeader,
  OfferDetailsPaymentInformation,
  OfferDetailsPriceInformation,
  OfferDetailsRatingInformation,
  OfferDetailsRefundInformation,
  SubscriptionPaymentDetailsAdditionalInformation,
  SubscriptionPaymentDetailsHeader,
  SubscriptionPaymentDetailsPriceInformation,
} from './transactionSections';

export const MyWalletTransactionDetailsScreen = ({ route }: ScreenProps<'MyWalletTransactionDetails'>) => {
  const { transactionId, type } = route.params;
  const path = `/wallet/${transactionId}/details_${type}`;
  const load = useAnswer(() => Api.get<WalletTransactionDetails>(path), { key: path, onFocus: true });
  const details = load.answer;

  return (
    <Page heading="bar" title={t('MyWalletTransactionDetails.headerTitle')} load={load} hasContent={!!details}>
      {details && (type === 'offer' || type === 'direct_payment') && <OfferDetails details={details} type={type} />}
      {details && type === 'subscription_payment' && <SubscriptionPaymentDetails details={details} />}
    </Page>
  );
};

/** A booked service, or an employee's salary. */
const OfferDetails = ({ details, type }: DetailsProps & { type: string }) => {
  const state = details.additional_informations?.state;
  return (
    <>
      <OfferDetailsHeader details={details} />
      <OfferDetailsAdditionalInformation details={details} type={type} />
      {state === 'paid' && (
        <>
          <OfferDetailsPriceInformation details={details} />
          <OfferDetailsPaymentInformation details={details} />
          <OfferDetailsDocuments details={details} />
          {type === 'offer' && <OfferDetailsRatingInformation details={details} />}
        </>
      )}
      {state === 'canceled' && <OfferDetailsRefundInformation details={details} />}
    </>
  );
};

const SubscriptionPaymentDetails = ({ details }: DetailsProps) => (
  <>
    <SubscriptionPaymentDetailsHeader details={details} />
    <SubscriptionPaymentDetailsAdditionalInformation details={details} />
    {details.additional_informations?.state === 'paid' && (
      <>
        <SubscriptionPaymentDetailsPriceInformation details={details} />
        <OfferDetailsPaymentInformation details={details} />
        <OfferDetailsDocuments details={details} />
      </>
    )}
  </>
);
