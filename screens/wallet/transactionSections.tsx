import {
  Avatar,
  Body18,
  Button,
  ButtonV2,
  H1,
  Icon,
  List,
  Localizer,
  normalizePx,
  Pressable,
  spacing,
  Tag,
  useWindow,
} from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlanIcon } from '../../components/direct/PlanIcon';
import { JobberProfileModal, type JobberProfileModalHandle } from '../../components/jobber/JobberProfileModal';
import { RatingDetails } from '../../components/jobber/RatingDetails';
import { type Fact, Facts, ifAny } from '../../components/labels/Facts';
import { DocumentRow } from '../../components/wallet/DocumentRow';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import type { WalletTransactionDetails } from '../../store/actions/wallet';

export interface DetailsProps {
  details: WalletTransactionDetails;
}

const PICTURE = normalizePx(96);

const openRelation = (relationId: number) => navigate('KavoroDirectMyRelation', { relationId });

/** Who was paid, and how much. */
export const OfferDetailsHeader = ({ details: { id, jobber, total, additional_informations } }: DetailsProps) => {
  const profile = useRef<JobberProfileModalHandle>(null);
  const showJobberDetails = () => profile.current?.open();
  return (
    <>
      <View style={styles.header}>
        <Pressable accessibilityLabel={jobber?.first_name} onPress={showJobberDetails}>
          <Avatar uri={jobber?.avatar} name={jobber?.first_name} size={PICTURE} />
        </Pressable>
        <Total label={jobber?.first_name} amount={total} />
        {additional_informations?.state === 'canceled' && (
          <Tag.Small type="white" icon="check-circle-solid" title={t('MyWalletTransactionDetails.refundedInWallet')} />
        )}
      </View>
      <JobberProfileModal ref={profile} jobber={jobber && { ...jobber, offer_id: id }} jobberId={jobber?.id} />
    </>
  );
};

export const SubscriptionPaymentDetailsHeader = ({ details: { title, total } }: DetailsProps) => (
  <View style={styles.header}>
    <PlanIcon size={PICTURE} />
    <Total label={title} amount={total} />
  </View>
);

export const OfferDetailsAdditionalInformation = ({ details, type }: DetailsProps & { type: string }) => {
  const { state, ...known } = details.additional_informations ?? {};
  const [isPaid, isCanceled] = [state === 'paid', state === 'canceled'];
  const openJob = (jobId: number) => navigate('MyJobDetails', { jobId, jobName: known.job_title });
  return (
    <AdditionalInformation
      details={details}
      openService={type === 'offer' ? openJob : openRelation}
      facts={[
        { title: t('MyWalletTransactionDetails.jobDate'), value: known.job_date },
        { title: t('MyWalletTransactionDetails.initialDuration'), value: known.initial_duration },
        { title: t('MyWalletTransactionDetails.initialDuration'), value: known.duration },
        { title: t('MyWalletTransactionDetails.canceledDate'), value: isCanceled && known.cancellation_date },
        { title: t('payment.additionnalRemuneration'), value: isPaid && known.extra_duration },
        { title: t('myJobConfirmPayment.totalDuration'), value: isPaid && known.total_duration },
      ]}
    />
  );
};

export const SubscriptionPaymentDetailsAdditionalInformation = ({ details }: DetailsProps) => (
  <AdditionalInformation
    details={details}
    openService={openRelation}
    facts={[{ title: t('common.prestataire'), value: details.additional_informations?.jobber }]}
  />
);

export const OfferDetailsPriceInformation = ({ details }: DetailsProps) => {
  const { jobber_price, taxes, fees, voucher_code, voucher_amount } = details.price_informations ?? {};
  return (
    <Facts
      heading={t('MyWalletTransactionDetails.priceDetails')}
      facts={[
        { title: t('MyWalletTransactionDetails.jobberAmount'), value: jobber_price },
        { title: t('MyWalletTransactionDetails.taxes'), value: ifAny(taxes) },
        { title: t('MyWalletTransactionDetails.fees'), value: ifAny(fees) },
        {
          title: `${t('MyWalletTransactionDetails.promoCode')} : ${voucher_code}`,
          value: !!voucher_code && voucher_amount && -voucher_amount,
        },
      ]}
    />
  );
};

export const SubscriptionPaymentDetailsPriceInformation = ({ details }: DetailsProps) => {
  const { label = '', price } = details.price_informations ?? {};
  return <Facts heading={t('MyWalletTransactionDetails.priceDetails')} facts={[{ title: label, value: price }]} />;
};

export const OfferDetailsPaymentInformation = ({ details }: DetailsProps) => {
  const { cesu, wallet, price_paid, payment_method } = details.payment_informations ?? {};
  const fromWallet = (wallet ?? 0) + (details.price_informations?.fees_discount ?? 0);
  const paidWith = payment_method === 'paypal' ? 'paidWithPaypal' : 'paidWithCreditCard';
  return (
    <Facts
      heading={t('MyWalletTransactionDetails.paymentDetails')}
      facts={[
        { title: t('MyWalletTransactionDetails.paidWithCesu'), value: ifAny(cesu) },
        { title: t('MyWalletTransactionDetails.paidWithWallet'), value: ifAny(fromWallet) },
        { title: t(`MyWalletTransactionDetails.${paidWith}`), value: ifAny(price_paid) },
      ]}
    />
  );
};

export const OfferDetailsRefundInformation = ({ details }: DetailsProps) => {
  const { reserved_amount, fees } = details.refund_informations ?? {};
  return (
    <Facts
      heading={t('MyWalletTransactionDetails.refundDetails')}
      facts={[
        { title: t('MyWalletTransactionDetails.prepaidAmount'), value: reserved_amount },
        { title: t('MyWalletTransactionDetails.amountRefundInWallet'), value: reserved_amount },
        { title: t('MyWalletTransactionDetails.refundedFees'), value: ifAny(fees) },
      ]}
    />
  );
};

export const OfferDetailsDocuments = ({ details: { id, documents } }: DetailsProps) =>
  !!documents?.length && (
    <>
      <List.Title.Heading title={t('common.documents')} />
      {documents.map(({ name, url }) => (
        <DocumentRow
          key={`${name} ${url}`}
          title={name}
          onPress={() =>
            navigate('PdfViewer', { headerTitle: name, url, showShare: true, documentName: `transaction_${id}` })
          }
        />
      ))}
    </>
  );

export const OfferDetailsRatingInformation = ({ details: { id: offerId, jobber, rate, rateable } }: DetailsProps) => (
  <>
    <List.Title.Heading
      title={t('MyWalletTransactionDetails.rating')}
      RightComponent={
        jobber &&
        rate?.editable && (
          <Button
            type="link"
            titleColor="primary500"
            title={t('ReservedCard.editRating')}
            onPress={() => navigate('MyJobRateJobber', { offerId, jobber, edit: true })}
          />
        )
      }
    />
    {jobber && rateable && (
      <List.Large
        title={t('MyWalletTransactionDetails.addRating', { firstName: jobber.first_name })}
        subtitle={t('MyWalletTransactionDetails.addRatingDescription')}
        LeftComponent={<Icon rounded name="star-solid" size="medium" color="warning500" roundColor="warning50" />}
        onPress={() => navigate('MyJobRateJobber', { jobber, offerId, fromHome: true })}
      />
    )}
    {rate && <RatingDetails rate={rate} containerStyle={styles.rating} />}
  </>
);

const Total = ({ label, amount }: { label?: string; amount?: number }) => (
  <>
    <Body18 textAlign="center">{label}</Body18>
    {typeof amount === 'number' && <H1>{Localizer.toSmartCurrency(amount)}</H1>}
  </>
);

interface AdditionalInformationProps extends DetailsProps {
  /** The rows between the service and the payment date. */
  facts: Fact[];
  openService: (id: number) => void;
}

const AdditionalInformation = ({ details, facts, openService }: AdditionalInformationProps) => {
  const { state, job_id, job_title, payment_date } = details.additional_informations ?? {};
  const { width } = useWindow();
  const status =
    state === 'canceled' ? (
      <Tag.Medium type="danger" title={t('MyWalletTransactionDetails.canceled')} />
    ) : (
      <Tag.Medium type="success" title={t('MyWalletTransactionDetails.paid')} />
    );
  const service = job_id ? (
    <ButtonV2.Small
      type="minimal"
      title={job_title}
      override={{ Title: { color: 'primary500' }, Container: styles.link }}
      containerStyle={{ maxWidth: width * 0.65, marginVertical: -spacing.s }}
      onPress={() => openService(job_id)}
    />
  ) : (
    job_title
  );
  return (
    <Facts
      heading={t('MyWalletTransactionDetails.moreInformations')}
      facts={[
        { title: t('MyWalletTransactionDetails.status'), value: status },
        { title: t('common.service'), value: service },
        ...facts,
        { title: t('MyWalletTransactionDetails.payedAt'), value: state === 'paid' && payment_date },
      ]}
    />
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: spacing.s, padding: spacing.m },
  link: { paddingHorizontal: 0 },
  rating: { padding: spacing.m },
});
