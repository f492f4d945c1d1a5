import { Avatar, Body14, Body18, NewDivider, normalizePx, spacing, Tag } from '@tornelo/tornelo-ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../services/localizer';
import type { Job, JobItem, Offer } from '../../store/actions/jobs';
import { OffersSummary, WaitingNotice } from './JobCardNotices';
import { JobCover } from './JobCover';
import { jobberProps } from './jobberProps';
import { ListJobber } from './ListJobber';
import { isSettled, Settlement } from './Settlement';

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

const BookedJobber = ({ offer }: { offer: Offer }) => (
  <>
    <ListJobber fromJobsHome {...jobberProps(offer.jobber)} price={offer.price} state={offer.state} />
    {isSettled(offer) && (
      <View style={styles.inset}>
        <Settlement offer={offer} />
        <NewDivider.Semi containerStyle={styles.afterPayment} />
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  card: { gap: spacing.sm },
  inset: { paddingHorizontal: spacing.m },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  title: { flex: 1 },
  privateAvatar: { marginRight: spacing.xs },
  line: { marginLeft: spacing.m, marginRight: spacing.m },
  afterPayment: { marginTop: spacing.sm },
  end: { height: spacing.m, marginTop: spacing.xs },
});
