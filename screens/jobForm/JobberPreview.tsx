import {
  Avatar,
  Body14,
  colors,
  getRateColor,
  Icon,
  Localizer,
  normalizePx,
  shadow,
  spacing,
} from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { Pop } from './Pop';

interface JobberPreviewProps {
  avatar: string | null;
  rate?: number;
  delay: number;
}

/** The avatar and rating of a jobber who may make an offer. */
export const JobberPreview = ({ avatar, rate = 0, delay }: JobberPreviewProps) => (
  <Pop from={0.8} delay={delay} style={styles.preview}>
    <View style={styles.face}>
      <Avatar uri={avatar} size={normalizePx(40)} />
    </View>
    {rate > 0 && (
      <View style={styles.rate}>
        <Icon name="star-solid" color={getRateColor(rate)} />
        <Body14 fontWeight="medium" color={getRateColor(rate)}>
          {Localizer.toSmartFloatNumber(rate)}
        </Body14>
      </View>
    )}
  </Pop>
);

const styles = StyleSheet.create({
  preview: { alignItems: 'center' },
  face: { borderWidth: 2, borderColor: colors.white, borderRadius: 50, backgroundColor: colors.white, ...shadow.small },
  rate: {
    marginTop: -normalizePx(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizePx(2),
    paddingHorizontal: spacing.s,
    borderRadius: 50,
    backgroundColor: colors.white,
    ...shadow.small,
  },
});
