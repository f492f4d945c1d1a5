import { Slider, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { formatHoursPerPeriod } from '../../../components/direct/relationTexts';
import { t } from '../../../services/localizer';
import type { Frequency } from '../../../store/actions/direct';
import type { Bounds } from './amounts';

interface HoursSliderProps {
  frequency: Frequency;
  hours: number;
  bounds: Bounds;
  onChange: (hours: number) => void;
  /** The page must not scroll while the thumb is held. */
  onDrag: (isDragging: boolean) => void;
}

/** The hours of a week or of a month. */
export const HoursSlider = ({ frequency, hours, bounds, onChange, onDrag }: HoursSliderProps) => (
  <View style={styles.slider}>
    <Slider
      title={t('common.nbHours')}
      values={[hours]}
      minValue={bounds.min}
      maxValue={bounds.max}
      valuesDisplay={formatHoursPerPeriod(hours, frequency)}
      leftIconName="clock"
      rightIconName="clock-solid"
      onValuesChange={([next = hours]) => onChange(next)}
      onValuesChangeStart={() => onDrag(true)}
      onValuesChangeFinish={() => onDrag(false)}
    />
  </View>
);

const styles = StyleSheet.create({ slider: { padding: spacing.m } });
