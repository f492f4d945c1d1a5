import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ColorName, colors } from '../../theme/colors';

export interface DividerProps {
  /** Room left empty at the start of the line. */
  artworkSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

const dividerOf =
  (height: number, color: ColorName) =>
  ({ artworkSize = 0, containerStyle }: DividerProps) => (
    <View
      style={[
        { alignSelf: 'stretch', height, backgroundColor: colors[color], marginLeft: artworkSize },
        containerStyle,
      ]}
    />
  );

export const NewDivider = {
  /** Between the rows of a list. */
  Cell: dividerOf(1, 'gray100'),
  /** Between a list and what follows. */
  Semi: dividerOf(2, 'gray100'),
  /** Between the sections of a page. */
  Section: dividerOf(8, 'gray50'),
};
