import { Body16, colors, H4, NoResults, spacing, useWindow } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { CardJobberOffer } from '../../../components/cards/CardJobberOffer';
import { t } from '../../../services/localizer';
import type { Job, Offer } from '../../../store/actions/jobs';

const OfferCard = ({ jobber, price, state, unavailable }: Offer) => (
  <CardJobberOffer
    firstName={jobber.first_name}
    avatar={jobber.avatar}
    rate={jobber.rate}
    nbRates={jobber.rates_count}
    isPro={jobber.is_pro}
    topJobber={jobber.is_top_jobber}
    price={price}
    state={state}
    unavailable={unavailable}
    showContact={false}
    showSeparator
  />
);

const NoOffer = ({ bookable, private_jobber: jobber, city_name, avg_time_to_first_offer }: Job) => {
  if (!bookable) {
    return (
      <Body16 color="gray600" style={styles.heading}>
        Aucune offre reçue
      </Body16>
    );
  }
  return jobber ? (
    <NoResults
      title={t('offers.noOfferPrivate', { user: jobber.first_name })}
      body={t('offers.noOfferPrivateRemainingTime', { time: jobber.private_job_time_remaining })}
    />
  ) : (
    <NoResults
      title="Les prestataires consultent votre demande"
      body={t('offers.noOfferSubtitle', { city: city_name, time: avg_time_to_first_offer })}
    />
  );
};

/** Who has answered the request: the reserved jobbers first, then those who offer. */
export const JobOffersBlock = ({ job }: { job: Job }) => {
  const { accepted_offers: accepted = [], pending_offers: pending = [] } = job;
  const { height } = useWindow();
  const reserved = accepted.filter(({ state }) => state !== 'canceled');
  return (
    <View style={[styles.block, { minHeight: height / 2 }]}>
      {accepted.length > 0 && (
        <H4 role="heading" style={styles.heading}>
          {t('listReservedJobbers.title', { count: reserved.length })}
        </H4>
      )}
      {accepted.map((offer) => (
        <OfferCard key={offer.id} {...offer} />
      ))}
      <H4 role="heading" style={styles.heading}>
        Offres ({pending.length})
      </H4>
      {pending.map((offer) => (
        <OfferCard key={offer.id} {...offer} />
      ))}
      {pending.length === 0 && <NoOffer {...job} />}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingBottom: spacing.xl, backgroundColor: colors.gray50 },
  heading: { paddingHorizontal: spacing.m, paddingVertical: spacing.m },
});
