import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalize } from '../../theme/screen';
import { Body16, Body18 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { useWindow } from '../../theme/useWindow';
import { Icon, type IconName } from '../icons/Icon';
import type { RangeTrackProps } from './RangeTrack';

export interface SliderProps extends Omit<RangeTrackProps, 'length'> {
  leftIconName?: IconName;
  rightIconName?: IconName;
}

// Loaded lazily, to keep the slider library out of the start-up bundle.
const RangeTrack = lazy(async () => ({ default: (await import('./RangeTrack')).RangeTrack }));

const end = normalize(48);

/** One or two thumbs on a track, under the title and the value. */
export const Slider = ({ leftIconName = 'arrow-left', rightIconName = 'arrow-right', ...track }: SliderProps) => {
  const length = useWindow().width - 2 * spacing.m - 2 * end;
  return (
    <>
      <View style={styles.header}>
        <Body16 color="muted" style={styles.title}>
          {track.title}
        </Body16>
        <Body18 color="primary" fontWeight="medium">
          {track.valuesDisplay}
        </Body18>
      </View>
      <View style={styles.line}>
        <View style={styles.end}>
          <Icon name={leftIconName} size="xlarge" color="muted" />
        </View>
        <View style={{ width: length }}>
          <Suspense>
            <RangeTrack {...track} length={length} />
          </Suspense>
        </View>
        <View style={styles.end}>
          <Icon name={rightIconName} size="xlarge" color="muted" />
        </View>
      </View>
    </>
  );
};

export const SliderV2 = { Common: Slider };

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: spacing.s },
  title: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  end: { width: end, height: end, alignItems: 'center', justifyContent: 'center' },
});
