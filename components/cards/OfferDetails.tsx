import {
  Body14,
  Body16,
  colors,
  Icon,
  type IconName,
  NewDivider,
  normalizePx,
  radius,
  spacing,
} from '@tornelo/tornelo-ui';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { codeText, t } from '../../services/localizer';
import type { Offer } from '../../store/actions/jobs';
import { Commitments, formatExperience, formatStuffs } from '../jobber/skills';
import { TextLink } from '../labels/TextLink';
import { GreyBox } from './GreyBox';

const STUFFS_AT_FIRST = 3;

/** The jobber's qualifications for the job; draws nothing when there are none. */
export const OfferDetails = ({ offer }: { offer: Offer }) => {
  const { category_id, category_paid_offers_count: count } = offer;
  const { diploma, stuffs, commitments } = offer.jobber;
  const done = count > 0 && codeText(`job.category_job_${category_id}_done`, count);
  const experience = formatExperience(offer.jobber.experience);

  const rows = Object.entries({
    done: done && (
      <>
        <View style={styles.count}>
          <Body14 fontWeight="medium">{count}</Body14>
        </View>
        <Body16 fontWeight="medium" style={styles.text}>
          {done}
        </Body16>
      </>
    ),
    diploma: diploma && (
      <Fact icon="diploma">
        <Body16>{diploma}</Body16>
      </Fact>
    ),
    experience: experience && (
      <Fact icon="medal">
        <Body16>{experience}</Body16>
      </Fact>
    ),
    stuffs: !!stuffs?.length && <Equipment stuffs={stuffs} />,
    commitments: !!commitments?.length && (
      <View style={styles.text}>
        <Commitments commitments={commitments} />
      </View>
    ),
  }).filter(([, row]) => row);

  return (
    rows.length > 0 && (
      <GreyBox>
        {rows.map(([name, row], index) => (
          <View key={name}>
            {index > 0 && <NewDivider.Cell artworkSize={spacing.m} />}
            <View style={styles.row}>{row}</View>
          </View>
        ))}
      </GreyBox>
    )
  );
};

const Equipment = ({ stuffs }: { stuffs: string[] }) => {
  const [isExpanded, setExpanded] = useState(false);
  const isLong = stuffs.length > STUFFS_AT_FIRST;
  return (
    <Fact icon="work">
      <Body16>
        <Body16 color="gray600">{t('common.have')} </Body16>
        {/* Once a browser has translated the page, React changes only a text that has an element to itself. */}
        <Body16>
          {isLong && !isExpanded ? `${formatStuffs(stuffs.slice(0, STUFFS_AT_FIRST))}...` : formatStuffs(stuffs)}
        </Body16>
      </Body16>
      {isLong && (
        <View style={styles.link}>
          <TextLink
            title={isExpanded ? 'Voir moins' : 'Voir plus'}
            color="gray600"
            onPress={() => setExpanded(!isExpanded)}
          />
        </View>
      )}
    </Fact>
  );
};

const Fact = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <>
    <View style={styles.icon}>
      <Icon name={icon} size="large" color="gray600" />
    </View>
    <View style={styles.text}>{children}</View>
  </>
);

const LINE = normalizePx(24);
const artwork = { minWidth: LINE, height: LINE, alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, paddingHorizontal: spacing.m, paddingVertical: spacing.sm },
  icon: artwork,
  count: { ...artwork, paddingHorizontal: spacing.xs, borderRadius: radius.small, backgroundColor: colors.gray100 },
  text: { flex: 1 },
  link: { marginTop: -spacing.xs, marginBottom: -spacing.s },
});
