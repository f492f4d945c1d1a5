import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme/colors';
import { normalize, normalizePx } from '../../theme/screen';
import { Body16, Caption, H4 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { RoundButton } from '../buttons/RoundButton';
import { drawSlot, type Slot } from '../slot';

interface BandProps {
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

interface TitleProps extends BandProps {
  RightComponent?: Slot;
  /** Adds a help button after the title. */
  info?: boolean;
  onInfoPress?: () => void;
}

/** One level below the page's own title. */
const sectionHeading = { role: 'heading', 'aria-level': 2 } as const;

/** A grey band between the groups of a list. */
const Divider = ({ title, containerStyle }: BandProps) => (
  <View style={[styles.band, containerStyle]}>
    <Caption {...sectionHeading} color="gray600" fontWeight="medium" numberOfLines={1}>
      {title}
    </Caption>
  </View>
);

const InfoButton = ({ info, onInfoPress }: TitleProps) =>
  info && (
    <RoundButton
      size="small"
      icon="question-circle-solid"
      iconColor="gray600"
      onPress={onInfoPress}
      containerStyle={styles.info}
    />
  );

const Subtitle = ({ title, containerStyle, RightComponent, ...info }: TitleProps) => (
  <View style={[styles.subtitle, containerStyle]}>
    <View style={styles.start}>
      <Body16 {...sectionHeading} color="gray600" style={styles.text}>
        {title}
      </Body16>
      <InfoButton {...info} />
    </View>
    {drawSlot(RightComponent)}
  </View>
);

const Heading = ({ title, containerStyle, RightComponent, ...info }: TitleProps) => (
  <View style={[styles.heading, containerStyle]}>
    <H4 {...sectionHeading} style={styles.headingText}>
      {title}
    </H4>
    <InfoButton {...info} />
    {drawSlot(RightComponent)}
  </View>
);

export const ListTitles = { Divider, Subtitle, Heading };
export const ListTitle = Divider;

const styles = StyleSheet.create({
  band: {
    alignSelf: 'stretch',
    minHeight: normalize(32),
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    backgroundColor: colors.gray50,
  },
  subtitle: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.m,
    paddingBottom: spacing.xs,
  },
  start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  // The button is taller than the title and must not shift it.
  info: { marginVertical: -spacing.xs },
  heading: {
    alignSelf: 'stretch',
    minHeight: normalize(48),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.m,
    paddingTop: spacing.m,
  },
  headingText: { flex: 1, marginRight: spacing.m, marginBottom: normalizePx(1.5) },
});
