import {
  ButtonV2,
  FooterButtonContainer,
  Header,
  Input,
  KeyboardAvoidingView,
  OpenerField,
  PageContainer,
  spacing,
} from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useHandBack } from '../../components/page/useHandBack';
import { t } from '../../services/localizer';
import { goBack, navigate } from '../../services/navigation';
import { getKeyboardVerticalOffset } from '../../services/phone/scroll';
import { addressExamples } from '../../services/places/addressExamples';
import type { City } from '../../services/records';
import type { ScreenProps } from '../../services/routeParams';

/** For an address that the search doesn't find: the street as typed, in a city that is known. */
export const SearchAddressManualScreen = ({ route: { params } }: ScreenProps<'SearchAddressManual'>) => {
  const [street, setStreet] = useState('');
  const [city, setCity] = useState<City>();
  // Closes two screens: this one and the search under it.
  const handBack = useHandBack(params?.validateAddressCallback, 2);
  const examples = addressExamples(params?.locale);

  const chooseCity = () => navigate('SearchAddressCity', { validateCityCallback: setCity, locale: params?.locale });

  return (
    <PageContainer>
      <Header title={t('searchAddressManual.headerTitle')} goBack={goBack} />
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={getKeyboardVerticalOffset()} style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
          <Input.Text
            label={t('searchAddressManual.completeAddress')}
            placeholder={examples?.streetPlaceHolder}
            value={street}
            onChangeText={setStreet}
            autoFocus
            canClearText
            autoCorrect={false}
            autoComplete="street-address"
            textContentType="streetAddressLine1"
            returnKeyType={city ? 'done' : 'next'}
            onSubmitEditing={() => !city && chooseCity()}
          />
          <OpenerField
            label={t('searchAddressManual.cityAndZipCode')}
            placeholder={examples?.cityPlaceHolder}
            value={city?.city}
            onPress={chooseCity}
          />
        </ScrollView>
        <FooterButtonContainer>
          <ButtonV2.Large
            block
            title={t('common.save')}
            disabled={!street || !city}
            onPress={() => city && handBack({ city_id: city.id, address_name: street, location: city.location })}
          />
        </FooterButtonContainer>
      </KeyboardAvoidingView>
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  fields: { padding: spacing.m, gap: spacing.m },
});
