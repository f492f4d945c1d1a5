import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Body16 } from '../../theme/text';
import { spacing } from '../../theme/theme';
import { Checkbox } from '../choices/Checkbox';
import { drawSlot, type Slot } from '../slot';
import { ListCommon, type ListRowProps, SubtitleLine } from './ListCommon';

export interface ListCheckboxProps extends ListRowProps {
  selected?: boolean;
  onChange?: () => void;
  /** Shown right after the title. */
  RightComponent?: Slot;
  containerStyle?: StyleProp<ViewStyle>;
}

export const ListCheckbox = ({
  title,
  subtitle,
  selected = false,
  onChange,
  RightComponent,
  ...row
}: ListCheckboxProps) => (
  <ListCommon
    {...row}
    role="checkbox"
    aria-checked={selected}
    onPress={onChange}
    TitleComponent={
      <View style={styles.title}>
        <Body16 fontWeight="medium" style={styles.text}>
          {title}
        </Body16>
        {drawSlot(RightComponent)}
      </View>
    }
    SubtitleComponent={<SubtitleLine>{subtitle}</SubtitleLine>}
    RightComponent={<Checkbox selected={selected} />}
  />
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  text: { flexShrink: 1 },
});
