import { Body16 } from '../../theme/text';
import { memoOn } from '../memoOn';
import { ListCommon, type PressableRowProps } from './ListCommon';
import { RowEnd, type RowEndProps } from './RowEnd';

export interface ListFieldProps extends PressableRowProps, Omit<RowEndProps, 'amount' | 'amountColor'> {
  placeholder?: string;
  /** Greys the value; the row still opens. */
  disabled?: boolean;
}

/** A form field's label with its value, which is edited elsewhere. */
export const ListField = ({
  title,
  subtitle,
  placeholder,
  disabled = false,
  clickable = true,
  LeftComponent,
  showSeparator,
  onPress,
  ...end
}: ListFieldProps) => {
  const value = subtitle || placeholder;
  return (
    <ListCommon
      LeftComponent={LeftComponent}
      showSeparator={showSeparator}
      onPress={onPress}
      disabled={!clickable}
      TitleComponent={<Body16 color="muted">{title}</Body16>}
      SubtitleComponent={value ? <Body16 color={disabled ? 'muted' : 'body'}>{value}</Body16> : null}
      RightComponent={<RowEnd {...end} />}
    />
  );
};

export const ListFieldMemoized = memoOn(ListField, ['title', 'subtitle', 'icon', 'showWarning']);
