import { Button, ButtonV2, Icon, List, spacing, Tag, useWindow } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';
import { RatingDetails } from '../../components/jobber/RatingDetails';
import { type Fact, Facts, ifAny } from '../../components/labels/Facts';
import { DocumentRow } from '../../components/wallet/DocumentRow';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import type { WalletTransactionDetails } from '../../store/actions/wallet';

interface DetailsProps {
  details: WalletTransactionDetails;
}
export interface SectionProps extends DetailsProps {
  type: string;
}

export const AdditionalInformation = ({ details, type }: SectionProps) => {
  const { state, job_id, job_title, ...known } = details.additional_informations ?? {};
  const [isPaid, isCanceled] = [state === 'paid', state === 'canceled'];
  const { width } = useWindow();

  const openService = (id: number) =>
    type === 'offer'
      ? navigate('MyJobDetails', { jobId: id, jobName: job_title })
      : navigate('KavoroDirectMyRelation', { relationId: id });

  const status = isCanceled ? (
    <Tag.Medium type="danger" title={t('MyWalletTransactionDetails.canceled')} />
  ) : (
    <Tag.Medium type="success" title={t('MyWalletTransactionDetails.paid')} />
  );
  const service = job_id ? (
    <ButtonV2.Small
      type="minimal"
      title={job_title}
      override={{ Title: { color: 'primary500' }, Container: styles.link }}
      containerStyle={{ maxWidth: width * 0.65 }}
      onPress={() => openService(job_id)}
    />
  ) : (
    job_title
  );
  const ofPlan: Fact[] = [{ title: t('common.prestataire'), value: known.jobber }];
  const ofWork: Fact[] = [
    { title: t('MyWalletTransactionDetails.jobDate'), value: known.job_date },
    { title: t('MyWalletTransactionDetails.initialDuration'), value: known.initial_duration },
    { title: t('MyWalletTransactionDetails.initialDuration'), value: known.duration },
    { title: t('MyWalletTransactionDetails.canceledDate'), value: isCanceled && known.cancellation_date },
    { title: t('payment.additionnalRemuneration'), value: isPaid && (known.extra_duration || null) },
    { title: t('myJobConfirmPayment.totalDuration'), value: isPaid && (known.total_duration || null) },
  ];

  return (
    <Facts
      heading={t('MyWalletTransactionDetails.moreInformations')}
      facts={[
        { title: t('MyWalletTransactionDetails.status'), value: status },
        { title: t('common.service'), value: service },
        ...(type === 'subscription_payment' ? ofPlan : ofWork),
        { title: t('MyWalletTransactionDetails.payedAt'), value: isPaid && known.payment_date },
      ]}
    />
  );
};

export const PriceInformation = ({ details, type }: SectionProps) => {
  const { jobber_price, taxes, fees, voucher_code, voucher_amount, label, price } = details.price_informations ?? {};
  const ofPlan: Fact[] = [{ title: label ?? '', value: price }];
  const ofWork: Fact[] = [
    { title: t('MyWalletTransactionDetails.jobberAmount'), value: jobber_price },
    { title: t('MyWalletTransactionDetails.taxes'), value: ifAny(taxes) },
    { title: t('MyWalletTransactionDetails.fees'), value: ifAny(fees) },
    {
      title: `${t('MyWalletTransactionDetails.promoCode')} : ${voucher_code}`,
      value: !!voucher_code && voucher_amount && -voucher_amount,
    },
  ];
  return (
    <Facts
      heading={t('MyWalletTransactionDetails.priceDetails')}
      facts={type === 'subscription_payment' ? ofPlan : ofWork}
    />
  );
};

export const PaymentInformation = ({ details }: DetailsProps) => {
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

export const RefundInformation = ({ details }: DetailsProps) => {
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

export const Documents = ({ details: { id, documents } }: DetailsProps) =>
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

export const RatingInformation = ({ details: { id: offerId, jobber, rate, rateable } }: DetailsProps) => (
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

const styles = StyleSheet.create({
  link: { paddingHorizontal: 0 },
  rating: { padding: spacing.m },
});
