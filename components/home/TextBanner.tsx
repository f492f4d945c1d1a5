import { Caption, type Color, getData, H3, normalizePx, RoundButton, spacing, useWindow } from '@tornelo/tornelo-ui';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LazySvg } from '../page/LazySvg';

interface TextBannerProps {
  cover: ComponentProps<typeof LazySvg>['Svg'];
  title: string;
  subtitle: string;
  titleColor?: Color;
  subtitleColor?: Color;
  closable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * What the device keeps about a banner, if anything.
 * @public No screen shows a `TextBanner` at present.
 */
export const isBannerVisible = (key: string) => getData(key);

/** Two lines of text over a drawing. */
export const TextBanner = ({ cover, title, subtitle, closable = true, ...look }: TextBannerProps) => {
  const width = useWindow().width - 2 * spacing.m;
  const size = { width, height: 0.321 * width };
  return (
    <View style={[styles.box, size, look.containerStyle]}>
      <LazySvg Svg={cover} {...size} />
      <View style={styles.over}>
        <View style={styles.texts}>
          <Caption color={look.titleColor}>{title}</Caption>
          <H3 color={look.subtitleColor}>{subtitle}</H3>
        </View>
        {closable && <RoundButton size="small" icon="times" iconColor="white" center={false} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignSelf: 'center', marginVertical: spacing.m },
  over: {
    position: 'absolute',
    top: normalizePx(18),
    right: spacing.m,
    left: spacing.m,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  texts: { maxWidth: 182 },
});
