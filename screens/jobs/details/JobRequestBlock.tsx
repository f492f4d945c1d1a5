import {
  Body14,
  Body16,
  Button,
  ButtonV2,
  colors,
  H3,
  H5,
  Icon,
  type IconName,
  normalizePx,
  radius,
  Shape,
  SidewaysRow,
  spacing,
  ViewMoreText,
} from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { t } from '../../../services/localizer';
import { formatPhone } from '../../../services/phoneNumbers';
import type { Job } from '../../../store/actions/jobs';

const Fact = ({ icon, title }: { icon: IconName; title: string }) => (
  <View style={styles.line}>
    <Shape.Circle.Small containerStyle={styles.circle}>
      <Icon name={icon} size="medium" color="primary500" />
    </Shape.Circle.Small>
    <Body16 fontWeight="medium" style={styles.shrinking}>
      {title}
    </Body16>
  </View>
);

const Hidden = ({ title, value }: { title: string; value?: string | null }) =>
  value ? (
    <View style={styles.personal}>
      <Body14 color="muted">{title}</Body14>
      <Body16>{value}</Body16>
      <View style={styles.line}>
        <Icon name="eye-slashed" size="small" color="gray600" />
        <Body14 color="gray600">Masqué jusqu'à la réservation</Body14>
      </View>
    </View>
  ) : null;

const Details = ({ informations, phone, address, destination_address: destination }: Job) => (
  <View style={styles.details}>
    {informations.length > 0 && <H5 role="heading">Détails de la demande</H5>}
    {informations.map(({ key, value }) => (
      <View key={key} style={styles.detail}>
        <Body16 color="muted" style={styles.shrinking}>
          {key}
        </Body16>
        <Body16 textAlign="right" style={styles.shrinking}>
          {value}
        </Body16>
      </View>
    ))}
    <H5 role="heading">Données personnelles</H5>
    <Hidden title={t('common.phoneNumber')} value={phone && formatPhone(phone)} />
    <Hidden title={destination ? 'Adresse de départ' : t('common.address')} value={address} />
    <Hidden title="Adresse de destination" value={destination} />
  </View>
);

const toggle = (title: string) => (onPress: () => void) => (
  <Button type="link" title={title} titleColor="primary" onPress={onPress} containerStyle={styles.toggle} />
);

/** What the customer has asked for. */
export const JobRequestBlock = ({ job }: { job: Job }) => {
  const [detailsShown, showDetails] = useState(false);
  return (
    <View style={styles.block}>
      <H3 role="heading" aria-level={1}>
        {job.title}
      </H3>
      <View style={styles.line}>
        <Icon name="map-marker" size="medium" color="gray600" />
        <Body16 color="gray600" style={styles.shrinking}>
          {job.city}
          {job.nb_jobbers > 1 && ` • ${t('offers.nbJobbersRequested', { count: job.nb_jobbers })}`}
        </Body16>
      </View>
      <Fact icon="calendar" title={job.datetime_formatted} />
      <Fact icon="clock" title={job.duration_formatted} />
      {job.description !== '' && (
        <ViewMoreText numberOfLines={2} renderViewMore={toggle('Lire plus')} renderViewLess={toggle('Lire moins')}>
          {job.description}
        </ViewMoreText>
      )}
      {job.photos.length > 0 && (
        <SidewaysRow tabIndex={0} contentContainerStyle={styles.photos}>
          {job.photos.map(({ thumbnail }) => (
            <Image key={thumbnail} source={{ uri: thumbnail }} style={styles.photo} />
          ))}
        </SidewaysRow>
      )}
      {detailsShown && <Details {...job} />}
      <ButtonV2.Medium
        block
        type="secondary"
        title={t(detailsShown ? 'common.seeLess' : 'common.seeMore')}
        onPress={() => showDetails(!detailsShown)}
      />
    </View>
  );
};

const PHOTO = normalizePx(64);

const styles = StyleSheet.create({
  block: { gap: spacing.m, padding: spacing.m, paddingTop: spacing.ml },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  circle: { backgroundColor: colors.primary50 },
  shrinking: { flexShrink: 1 },
  toggle: { alignSelf: 'flex-start' },
  photos: { gap: spacing.s },
  photo: { width: PHOTO, height: PHOTO, borderRadius: radius.small, backgroundColor: colors.gray50 },
  details: { gap: spacing.m },
  detail: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m },
  personal: { gap: spacing.xs },
});
