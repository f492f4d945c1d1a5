import { Avatar, Body14, Body16, Body18, ButtonV2, NewDivider, normalizePx, spacing, Tag } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatToBirthDate } from '../../services/dates';
import { t } from '../../services/localizer';
import { navigate } from '../../services/navigation';
import type { Job, JobItem, Offer } from '../../store/actions/jobs';
import { OffersSummary, WaitingNotice } from './JobCardNotices';
import { JobCover } from './JobCover';
import { jobberProps } from './jobberProps';
import { ListJobber } from './ListJobber';

interface JobCardProps {
  categoryId?: number;
  subCategoryId?: number;
  jobTitle?: string;
  datetime?: string;
  acceptedOffers?: Offer[];
  pendingOffers?: Offer[];
  city?: string;
  timeToFirstOffer?: string | null;
  jobbersRemainingCount?: number;
  privateJobber?: Job['private_jobber'];
  isTerminated?: boolean;
  /** The caller's buttons. */
  BottomComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a card shows of a listed request. */
export const jobCardProps = ({ job_item_long: job, ...item }: JobItem): JobCardProps => ({
  categoryId: item.category,
  subCategoryId: item.subcategory,
  jobTitle: item.title,
  datetime: item.datetime,
  acceptedOffers: job.accepted_offers,
  pendingOffers: job.pending_offers,
  city: job.city_name,
  timeToFirstOffer: job.avg_time_to_first_offer,
  jobbersRemainingCount: job.jobbers_remaining_count,
  privateJobber: job.private_jobber,
});

/** A request in a list: what it is about, who is booked, and the offers that wait. */
export const JobCard = ({
  acceptedOffers = [],
  pendingOffers = [],
  jobbersRemainingCount = 0,
  privateJobber,
  timeToFirstOffer,
  ...job
}: JobCardProps) => (
  <View style={[styles.card, job.containerStyle]}>
    <JobCover categoryId={job.categoryId} subCategoryId={job.subCategoryId} />
    <View style={styles.inset}>
      <View style={styles.titleRow}>
        <Body18 fontWeight="medium" style={styles.title}>
          {job.jobTitle}
        </Body18>
        {privateJobber && (
          <Tag.Small
            type="white"
            title={t('common.private')}
            LeftComponent={
              <Avatar
                uri={privateJobber.avatar}
                name={privateJobber.first_name}
                size={normalizePx(16)}
                containerStyle={styles.privateAvatar}
              />
            }
          />
        )}
      </View>
      <Body14 color="gray600">{job.datetime}</Body14>
    </View>
    {acceptedOffers.length > 0 && <NewDivider.Semi containerStyle={styles.line} />}
    {acceptedOffers.map((offer) => (
      <BookedJobber key={offer.id} offer={offer} />
    ))}
    {!!timeToFirstOffer && <WaitingNotice city={job.city} time={timeToFirstOffer} privateJobber={privateJobber} />}
    {!job.isTerminated && pendingOffers.length > 0 && jobbersRemainingCount > 0 && (
      <OffersSummary offers={pendingOffers} />
    )}
    {job.BottomComponent}
    <NewDivider.Section containerStyle={styles.end} />
  </View>
);

const paymentOf = ({ state, paid_at, canceled_at }: Offer) => {
  if (state === 'paid') return ['Le paiement a été effectué', formatToBirthDate(paid_at)];
  if (state === 'canceled') return ['Le paiement a été remboursé', formatToBirthDate(canceled_at)];
};

const BookedJobber = ({ offer }: { offer: Offer }) => {
  const { id, jobber } = offer;
  const payment = paymentOf(offer)?.filter(Boolean).join(' • ');
  return (
    <>
      <ListJobber fromJobsHome {...jobberProps(jobber)} price={offer.price} state={offer.state} />
      {payment && (
        <View style={styles.inset}>
          <Body16 color="gray600">{payment}</Body16>
          <ButtonV2.Small
            type="minimal"
            title="Voir le détails de la transaction"
            onPress={() => navigate('MyWalletTransactionDetails', { transactionId: id, type: 'offer' })}
            override={{ Title: { color: 'primary500' }, Container: styles.link }}
          />
          <NewDivider.Semi containerStyle={styles.afterPayment} />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  card: { gap: spacing.sm },
  inset: { paddingHorizontal: spacing.m },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  title: { flex: 1 },
  privateAvatar: { marginRight: spacing.xs },
  line: { marginLeft: spacing.m, marginRight: spacing.m },
  link: { paddingHorizontal: 0 },
  afterPayment: { marginTop: spacing.xs },
  end: { height: spacing.m, marginTop: spacing.xs },
});
