import { useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { normalize } from '../../theme/screen';
import { useWindow } from '../../theme/useWindow';
import { OpenerField } from '../fields/OpenerField';
import { ListRadio } from '../rows/ListRadio';
import { BottomModal, type BottomModalHandle, type SheetRef } from '../sheets/BottomModal';

interface Option {
  label: string;
  value: string | number;
}

interface SelectProps<O extends Option> {
  options: readonly O[];
  value?: string | number | null;
  onChange: (option: O) => void;
  label?: string;
  /** Shown as long as no option is chosen. */
  placeholder?: string;
  dropdownTitle?: string;
  /** Not shown: fields show their error on blur, and this one never has the focus. */
  error?: string;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Lets the caller open the sheet. */
  bottomModalRef?: SheetRef;
}

/** A long list scrolls: a sheet over two thirds of the window would hide the form behind it. */
const heightOf = (rows: number, windowHeight: number) => {
  const most = windowHeight / 1.5;
  return normalize(48 * rows + 50) > most ? most : 'auto';
};

/** A field that is filled from a sheet of fixed options. */
export const Select = <O extends Option>({
  options,
  value,
  onChange,
  label,
  placeholder,
  dropdownTitle,
  containerStyle,
  testID,
  bottomModalRef,
}: SelectProps<O>) => {
  const { height } = useWindow();
  const own = useRef<BottomModalHandle>(null);
  const sheet = bottomModalRef ?? own;
  const shown = options.find((option) => option.value === value)?.label;

  const choose = (option: O) => {
    sheet.current?.close();
    onChange(option);
  };

  return (
    <View style={containerStyle}>
      <OpenerField
        label={label}
        value={shown}
        placeholder={placeholder}
        accessibilityLabel={[label, !shown && placeholder].filter(Boolean).join(', ')}
        onPress={() => sheet.current?.open()}
        testID={testID}
      />
      <BottomModal
        ref={sheet}
        title={dropdownTitle}
        accessibilityLabel={dropdownTitle ?? label}
        maxHeight={heightOf(options.length, height)}
      >
        <View role="radiogroup" aria-label={dropdownTitle ?? label}>
          {options.map((option) => (
            <ListRadio
              key={`${option.value} ${option.label}`}
              title={option.label}
              titleFontWeight="regular"
              showSeparator
              selected={option.value === value}
              onChange={() => choose(option)}
              testID={String(option.value)}
            />
          ))}
        </View>
      </BottomModal>
    </View>
  );
};
