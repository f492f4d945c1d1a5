import { Avatar, Body18, H1, Localizer, normalizePx, Pressable, spacing, Tag } from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlanIcon } from '../../components/direct/PlanIcon';
import { JobberProfileModal, type JobberProfileModalHandle } from '../../components/jobber/JobberProfileModal';
import { Page } from '../../components/page/Page';
import { useAnswer } from '../../components/page/useAnswer';
import { Api } from '../../requests/Api';
import { t } from '../../services/localizer';
import type { ScreenProps } from '../../services/routeParams';
import type { WalletTransactionDetails } from '../../store/actions/wallet';
import {
  AdditionalInformation,
  Documents,
  PaymentInformation,
  PriceInformation,
  RatingInformation,
  RefundInformation,
  type SectionProps,
} from './transactionSections';

const TYPES = ['offer', 'direct_payment', 'subscription_payment'];
const PICTURE = normalizePx(96);

export const MyWalletTransactionDetailsScreen = ({ route }: ScreenProps<'MyWalletTransactionDetails'>) => {
  const { transactionId, type } = route.params;
  const path = `/wallet/${transactionId}/details_${type}`;
  const load = useAnswer(() => Api.get<WalletTransactionDetails>(path), { key: path, onFocus: true });
  const profile = useRef<JobberProfileModalHandle>(null);
  const details = load.answer;
  const state = details?.additional_informations?.state;

  return (
    <Page heading="bar" title={t('MyWalletTransactionDetails.headerTitle')} load={load} hasContent={!!details}>
      {details && TYPES.includes(type) && (
        <>
          <Summary details={details} type={type} showJobberDetails={() => profile.current?.open()} />
          <AdditionalInformation details={details} type={type} />
          {state === 'paid' && (
            <>
              <PriceInformation details={details} type={type} />
              <PaymentInformation details={details} />
              <Documents details={details} />
              {type === 'offer' && <RatingInformation details={details} />}
            </>
          )}
          {state === 'canceled' && type !== 'subscription_payment' && <RefundInformation details={details} />}
          <JobberProfileModal
            ref={profile}
            jobber={details.jobber && { ...details.jobber, offer_id: details.id }}
            jobberId={details.jobber?.id}
          />
        </>
      )}
    </Page>
  );
};

/** Who was paid, and how much. */
const Summary = ({ details, type, showJobberDetails }: SectionProps & { showJobberDetails: () => void }) => {
  const { jobber, title, total, additional_informations } = details;
  const isPlan = type === 'subscription_payment';
  return (
    <View style={styles.summary}>
      {isPlan ? (
        <PlanIcon size={PICTURE} />
      ) : (
        <Pressable accessibilityLabel={jobber?.first_name} onPress={showJobberDetails}>
          <Avatar uri={jobber?.avatar} name={jobber?.first_name} size={PICTURE} />
        </Pressable>
      )}
      <Body18 textAlign="center">{isPlan ? title : jobber?.first_name}</Body18>
      {typeof total === 'number' && <H1>{Localizer.toSmartCurrency(total)}</H1>}
      {!isPlan && additional_informations?.state === 'canceled' && (
        <Tag.Small type="white" icon="check-circle-solid" title={t('MyWalletTransactionDetails.refundedInWallet')} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ summary: { alignItems: 'center', gap: spacing.s, padding: spacing.m } });
