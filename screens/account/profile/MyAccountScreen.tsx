import { List } from '@tornelo/tornelo-ui';
import { useSelector } from 'react-redux';
import { Page } from '../../../components/page/Page';
import { useRequestOnFocus } from '../../../components/page/useRequestOnFocus';
import { identityDetails } from '../../../components/profile/identityDetails';
import { type Detail, ProfileFields } from '../../../components/profile/ProfileFields';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import { type Profile, selectProfile } from '../../../store/profile';

const detailsOf = (profile: Profile): Detail[] => {
  const { firstName, lastName, sex, birthDate } = identityDetails(profile);
  const { email, phone, address } = profile;
  return [
    firstName,
    lastName,
    { title: 'common.email', value: email, edit: () => navigate('EditEmail', { defaultValue: email }) },
    { title: 'common.password', value: '**********', edit: () => navigate('EditPassword') },
    sex,
    birthDate,
    { title: 'common.phoneNumber', value: phone, edit: () => navigate('EditPhoneNumber', { defaultValue: phone }) },
    { title: 'common.invoiceAddress', value: address, edit: () => navigate('EditInvoiceAddress') },
  ];
};

export const MyAccountScreen = () => {
  const profile = useSelector(selectProfile);
  const load = useRequestOnFocus({ type: 'GET_PROFILE_INFOS' }, { once: true });
  // The menu has already loaded the first name and the e-mail address. Of what this page's request adds, only this list
  // is never null.
  const isKnown = profile.taxDeductions !== null;

  return (
    <Page title={t('menu.personalInformations')} load={load} hasContent={isKnown} pull>
      <ProfileFields details={detailsOf(profile)} />
      <List.Compact
        title={t('common.removeAccount')}
        chevron={false}
        override={{ Title: { color: 'danger500' } }}
        onPress={() => navigate('DeleteAccount')}
      />
    </Page>
  );
};
