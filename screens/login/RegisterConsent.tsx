import {
  Body14,
  BottomModal,
  type BottomModalHandle,
  ButtonV2,
  ListRadio,
  normalizePx,
  Optin,
} from '@tornelo/tornelo-ui';
import { type Ref, useRef, useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { TermsNotice } from '../../components/notices/TermsNotice';
import { REGISTER_COUNTRIES } from '../../services/account/registerCountries';
import { Localizer, t } from '../../services/localizer';
import { selectLoading } from '../../store/loading';

interface RegisterConsentProps {
  disabled?: boolean;
  buttonRef?: Ref<View>;
  register: (choices: { country: string; optin: boolean }) => void;
}

/** The end of both registration forms: the country, the consents and the button. */
export const RegisterConsent = ({ disabled, buttonRef, register }: RegisterConsentProps) => {
  const [country, setCountry] = useState(Localizer.country || 'fr');
  const [optin, setOptin] = useState(true);
  const registering = useSelector(selectLoading('register'));
  const sheet = useRef<BottomModalHandle>(null);

  const openCountries = () => {
    Keyboard.dismiss();
    sheet.current?.open();
  };
  const choose = (countryCode: string) => {
    setCountry(countryCode);
    sheet.current?.close();
  };
  const name = REGISTER_COUNTRIES.find(({ countryCode }) => countryCode === country)?.name ?? '';

  return (
    <>
      <View>
        <Body14 color="muted">{t('notLoggedSignupStep1.changeCountryLabel', { country: name })}</Body14>
        <ButtonV2.Small
          type="minimal"
          title={t('notLoggedSignupStep1.changeCountry')}
          override={{ Title: { color: 'primary500' }, Container: { paddingHorizontal: 0 } }}
          containerStyle={styles.changeCountry}
          onPress={openCountries}
        />
      </View>
      <Optin label={t('notLoggedSignupStep2.promotionalOffers')} value={optin} onChange={setOptin} />
      <TermsNotice />
      <ButtonV2.Large
        ref={buttonRef}
        block
        title={t('common.register')}
        disabled={disabled}
        loading={registering}
        onPress={() => register({ country, optin })}
      />
      <BottomModal ref={sheet} title={t('notLoggedSignupStep1.countriesModalTitle')}>
        <View role="radiogroup" aria-label={t('notLoggedSignupStep1.countriesModalTitle')}>
          {REGISTER_COUNTRIES.filter(({ activeForSignup }) => activeForSignup).map(({ countryCode, name, flag }) => (
            <ListRadio
              key={countryCode}
              title={name}
              titleFontWeight="regular"
              showSeparator
              LeftComponent={<Image source={flag} style={styles.flag} />}
              selected={countryCode === country}
              onChange={() => choose(countryCode)}
            />
          ))}
        </View>
      </BottomModal>
    </>
  );
};

const styles = StyleSheet.create({
  changeCountry: { alignSelf: 'flex-start' },
  flag: { width: normalizePx(21), height: normalizePx(15), borderRadius: 2 },
});
