import { Alert, type BottomModalHandle, OpenerField, spacing } from '@tornelo/tornelo-ui';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../../services/localizer';
import { addressExamples } from '../../../services/places/addressExamples';
import type { SavedAddress } from '../../../store/actions/jobRequest';
import { AddressSheet } from './AddressSheet';
import type { TakeAddress } from './searchAddress';

interface FlowAddressProps {
  /** The address as it is shown. */
  value?: string;
  addresses?: SavedAddress[];
  onChange: TakeAddress;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Where the work is to be done. */
export const FlowAddress = ({ value, addresses, onChange, containerStyle }: FlowAddressProps) => {
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <View style={[styles.block, containerStyle]}>
      <OpenerField
        accessibilityLabel={value ? t('common.address') : t('addressSelector.addressPlaceholder')}
        value={value}
        placeholder={addressExamples()?.addressPlaceholder}
        onPress={() => sheet.current?.open()}
      />
      <Alert.Low subtitle={t('jobForm.privateDataAlert')} override={{ Icon: { name: 'shield-check-solid' } }} />
      <AddressSheet ref={sheet} addresses={addresses} onChange={onChange} />
    </View>
  );
};

const styles = StyleSheet.create({ block: { gap: spacing.m, paddingHorizontal: spacing.m } });
