import { SearchBarV2 } from '@tornelo/tornelo-ui';
import { Animated, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

interface SearchBarProps extends Pick<ViewProps, 'onLayout'> {
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  /** May be animated. */
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  disabled?: boolean;
  autoFocus?: boolean;
}

/** The kit's search field in a container that can be animated. */
export const SearchBar = ({
  onChange,
  style,
  onLayout,
  disabled = false,
  autoFocus = false,
  ...field
}: SearchBarProps) => (
  <Animated.View onLayout={onLayout} style={[style, { pointerEvents: disabled ? 'none' : 'auto' }]}>
    <SearchBarV2.Medium {...field} onChangeText={onChange} autoFocus={autoFocus} />
  </Animated.View>
);
