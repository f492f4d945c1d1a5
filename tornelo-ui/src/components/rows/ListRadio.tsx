import { hexColor } from '../../theme/colors';
import { Body16, type Color, type FontWeight } from '../../theme/text';
import { Radio } from '../choices/Radio';
import { memoOn } from '../memoOn';
import { drawSlot, type Slot } from '../slot';
import { ListCommon, type ListRowProps, SubtitleLine } from './ListCommon';

export interface ListRadioProps extends ListRowProps {
  selected?: boolean;
  onChange?: () => void;
  disabled?: boolean;
  RightComponent?: Slot;
  titleFontWeight?: FontWeight;
  /** The row's background, selected or not. */
  selectedBackgroundColor?: Color;
  testID?: string;
}

export const ListRadio = ({
  title,
  subtitle,
  selected = false,
  onChange,
  disabled = false,
  RightComponent,
  titleFontWeight = 'medium',
  selectedBackgroundColor = 'white',
  ...row
}: ListRadioProps) => (
  <ListCommon
    {...row}
    role="radio"
    aria-checked={selected}
    onPress={onChange}
    disabled={disabled}
    containerStyle={{ backgroundColor: hexColor(selectedBackgroundColor), opacity: disabled ? 0.4 : 1 }}
    TitleComponent={<Body16 fontWeight={titleFontWeight}>{title}</Body16>}
    SubtitleComponent={<SubtitleLine>{subtitle}</SubtitleLine>}
    RightComponent={
      <>
        {drawSlot(RightComponent)}
        <Radio selected={selected} />
      </>
    }
  />
);

export const ListRadioMemoized = memoOn(ListRadio, ['title', 'subtitle', 'disabled', 'titleFontWeight', 'selected']);
