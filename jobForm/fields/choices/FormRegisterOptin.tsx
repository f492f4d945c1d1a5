import { NewDivider, Optin, spacing } from '@tornelo/tornelo-ui';
import { StyleSheet, View } from 'react-native';
import { TermsNotice } from '../../../components/notices/TermsNotice';
import { t } from '../../../services/localizer';

interface FormRegisterOptinProps {
  value: boolean;
  onChange: (value: boolean) => void;
}

/** Asks for the consent to promotional offers. */
export const FormRegisterOptin = ({ value, onChange }: FormRegisterOptinProps) => (
  <View style={styles.block}>
    <NewDivider.Cell />
    <Optin
      label={t('notLoggedSignupStep2.promotionalOffers')}
      value={value}
      onChange={onChange}
      containerStyle={styles.optin}
    />
    <TermsNotice />
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: spacing.m, paddingHorizontal: spacing.m },
  optin: { marginTop: spacing.s, marginBottom: spacing.ml },
});
