import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Caption, type Color } from '../../theme/text';
import { Progress } from '../flows/Progress';
import { memoOn } from '../memoOn';

export interface ProgressBarProps {
  /** 0 to 100. */
  percent: number;
  width: number;
  color?: Color;
  barHeight?: number;
  /** Writes the percentage under the end of the fill. */
  showPercent?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const DrawnProgressBar = ({
  percent,
  width,
  color,
  barHeight = 4,
  showPercent = true,
  containerStyle,
}: ProgressBarProps) => (
  <View style={containerStyle}>
    <Progress
      percent={percent}
      width={width}
      color={color}
      containerStyle={{ height: barHeight, borderRadius: barHeight / 2 }}
    />
    {showPercent && (
      <Caption
        aria-hidden
        color="muted"
        style={{ alignSelf: 'flex-start', marginTop: 2, transform: [{ translateX: (width / 100) * percent - 10 }] }}
      >
        {percent}%
      </Caption>
    )}
  </View>
);

export const ProgressBar = memoOn(DrawnProgressBar, ['percent']);

export const Graph = { Bar: ProgressBar };
