import { Body16, Compliment, Divider, H5, LabelAndIcon, SidewaysRow, spacing, ViewMoreText } from '@tornelo/tornelo-ui';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCategoryTranslation } from '../../../categories/getCategoryTranslation';
import { codeText, t } from '../../../services/localizer';
import { foldLink } from '../../labels/TextLink';
import { OfferCardTruck } from '../OfferCardTruck';
import { Commitments, formatExperience, formatLanguages, formatStuffs } from '../skills';
import type { JobberPublicProfile } from './useJobberProfile';

type Fact = ComponentProps<typeof LabelAndIcon>;

const qualificationOf = ({ diploma, experience }: Partial<JobberPublicProfile>): Fact[] => {
  const disc = { rounded: true, iconSize: 'medium', iconColor: 'white' } as const;
  return [
    { ...disc, icon: 'diploma', roundColor: 'purple500', title: diploma ?? '' },
    { ...disc, icon: 'medal', roundColor: 'crimson500', title: formatExperience(experience) },
  ];
};

const informationsOf = (profile: Partial<JobberPublicProfile>): Fact[] => [
  { icon: 'work', prevTitle: t('common.have'), title: formatStuffs(profile.stuffs ?? []) },
  { icon: 'work', title: codeText(`professorStatus.${profile.professor_status}.name`) },
  { icon: 'video', title: profile.remote ? t('skills.remote') : '' },
  { icon: 'medical-kit', title: profile.first_aid_certificate ? t('common.firstAidDiploma') : '' },
  { icon: 'globe', prevTitle: t('common.speak'), title: formatLanguages(profile.languages ?? []) },
];

const verifications = (): Fact[] => [
  { icon: 'shield-check-solid', iconColor: 'success', title: t('common.verifiedIdentity') },
  { icon: 'check-circle-solid', iconColor: 'success', title: 'Numéro de téléphone vérifié' },
];

interface ProfileSectionsProps {
  profile?: Partial<JobberPublicProfile>;
  /** The sheet leaves out the vehicles and the compliments. */
  inSheet?: boolean;
}

/** A jobber's training, equipment, commitments and description. */
export const ProfileSections = ({ profile = {}, inSheet }: ProfileSectionsProps) => {
  const { category, vehicles, commitments, description, badges } = profile;
  return (
    <>
      <Divider size="small" />
      <Facts title={category ? getCategoryTranslation(category) : undefined} facts={qualificationOf(profile)} />
      {!inSheet && !!vehicles?.length && (
        <>
          <OfferCardTruck vehicles={vehicles} />
          <Divider size="small" />
        </>
      )}
      <Facts title="Informations" facts={informationsOf(profile)} />
      {!!commitments?.length && (
        <Section title="Mes engagements clients">
          <Commitments commitments={commitments} />
        </Section>
      )}
      <Facts facts={verifications()} />
      {description ? (
        <Section isMain title={t('common.about')}>
          <ViewMoreText
            numberOfLines={3}
            renderViewMore={foldLink(t('common.seeMore'))}
            renderViewLess={foldLink(t('common.seeLess'))}
          >
            {description}
          </ViewMoreText>
        </Section>
      ) : null}
      {!inSheet && !!badges?.length && (
        <Section isMain title={`Compliments reçus (${badges.length})`}>
          <SidewaysRow tabIndex={0} showsHorizontalScrollIndicator={false} style={styles.compliments}>
            {badges.map(({ value, image, count }) => (
              <Compliment key={value} title={value} image={image} count={count} />
            ))}
          </SidewaysRow>
        </Section>
      )}
    </>
  );
};

/** Draws the rows that have a value, and nothing when none has. */
const Facts = ({ title, facts }: { title?: string; facts: Fact[] }) => {
  const said = facts.filter((fact) => fact.title);
  return (
    said.length > 0 && (
      <Section title={title}>
        {said.map((fact) => (
          <LabelAndIcon key={fact.title} {...fact} />
        ))}
      </Section>
    )
  );
};

const Section = ({ title, isMain, children }: { title?: string; isMain?: boolean; children: ReactNode }) => {
  const Title = isMain ? H5 : Body16;
  return (
    <>
      <View style={styles.section}>
        {title ? (
          <Title role="heading" aria-level={2} color={isMain ? 'body' : 'muted'}>
            {title}
          </Title>
        ) : null}
        {children}
      </View>
      <Divider size="small" />
    </>
  );
};

const styles = StyleSheet.create({
  section: { gap: spacing.sm, padding: spacing.m },
  compliments: { marginHorizontal: -spacing.m, marginVertical: -spacing.s },
});
