import { Body16, type BottomModalHandle, Icon, type IconName, ListField, spacing } from '@tornelo/tornelo-ui';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAuth } from '../../../services/account/AuthContext';
import { t } from '../../../services/localizer';
import type { SavedAddress } from '../../../store/actions/jobRequest';
import { AddressSheet } from './AddressSheet';
import { searchAddress, type TakeAddress } from './searchAddress';

interface EndProps {
  title: string;
  /** The address as it is shown. */
  value?: string;
  icon: IconName;
  /** Shown before each saved address. */
  listIcon: IconName;
  addresses?: SavedAddress[];
  /** The country that a visitor has chosen. */
  country?: string;
  onChange: TakeAddress;
  onCountryChange: (countryCode: string) => void;
}

const End = ({ title, value, icon, listIcon, country, ...choice }: EndProps) => {
  const { userToken } = useAuth();
  const sheet = useRef<BottomModalHandle>(null);
  const locale = userToken ? undefined : country;
  const isReadyToSearch = userToken ? !choice.addresses?.length : Boolean(country);
  return (
    <>
      <ListField
        title={title}
        subtitle={value}
        placeholder={t('addressSelector.addressPlaceholder')}
        LeftComponent={
          <Icon
            name={icon}
            size="xlarge"
            rounded
            roundColor={value ? 'lightPrimary' : 'borderLightGrey'}
            color={value ? 'primary500' : 'body'}
          />
        }
        onPress={() => (isReadyToSearch ? searchAddress(choice.onChange, locale) : sheet.current?.open())}
      />
      <AddressSheet ref={sheet} icon={{ name: listIcon, roundColor: 'gray100', color: 'body' }} {...choice} />
    </>
  );
};

interface AddressSelectorProps {
  title?: string;
  startAddress?: string;
  endAddress?: string;
  addresses?: SavedAddress[];
  setStartAddress: TakeAddress;
  setEndAddress: TakeAddress;
  setCountryValue?: (countryCode: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The start and destination addresses. A visitor chooses the country once, for both. */
export const AddressSelector = ({
  title,
  startAddress,
  endAddress,
  addresses,
  setStartAddress,
  setEndAddress,
  setCountryValue,
  containerStyle,
}: AddressSelectorProps) => {
  const [country, setCountry] = useState<string>();
  const isSamePlace = Boolean(startAddress) && startAddress === endAddress;
  const shared = {
    addresses,
    country,
    onCountryChange: (countryCode: string) => {
      setCountry(countryCode);
      setCountryValue?.(countryCode);
    },
  };
  return (
    <View style={containerStyle}>
      <Body16 color="body" style={styles.title}>
        {title}
      </Body16>
      <End
        {...shared}
        title={t('common.startAddress')}
        value={startAddress}
        icon="home"
        listIcon="home"
        onChange={setStartAddress}
      />
      <End
        {...shared}
        title={t('common.endAddress')}
        value={endAddress}
        icon={isSamePlace ? 'home-solid' : 'map-marker-solid'}
        listIcon="map-marker-solid"
        onChange={setEndAddress}
      />
    </View>
  );
};

const styles = StyleSheet.create({ title: { marginHorizontal: spacing.m, marginBottom: spacing.s } });
