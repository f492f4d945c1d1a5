import { List } from '@tornelo/tornelo-ui';
import { useSelector } from 'react-redux';
import { Page } from '../../../components/page/Page';
import { useRequestOnFocus } from '../../../components/page/useRequestOnFocus';
import { type Detail, ProfileFields } from '../../../components/profile/ProfileFields';
import { formatToBirthDate } from '../../../services/dates';
import { getSexes } from '../../../services/getSexes';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import { type Profile, selectProfile } from '../../../store/profile';

const detailsOf = ({ firstName, lastName, email, sex, birthDate, phone, address }: Profile): Detail[] => [
  {
    title: 'common.firstName',
    value: firstName,
    isIdentity: true,
    edit: () => navigate('EditFirstName', { defaultValue: firstName }),
  },
  {
    title: 'common.lastName',
    value: lastName,
    isIdentity: true,
    edit: () => navigate('EditLastName', { defaultValue: lastName }),
  },
  { title: 'common.email', value: email, edit: () => navigate('EditEmail', { defaultValue: email }) },
  { title: 'common.password', value: '**********', edit: () => navigate('EditPassword') },
  {
    title: 'common.civility',
    value: getSexes().find(({ value }) => value === sex)?.label,
    isIdentity: true,
    edit: () => navigate('EditSex', { defaultValue: sex }),
  },
  {
    title: 'editBirthDate.headerTitle',
    value: formatToBirthDate(birthDate),
    isIdentity: true,
    edit: () => navigate('EditBirthDate', { defaultValue: birthDate }),
  },
  { title: 'common.phoneNumber', value: phone, edit: () => navigate('EditPhoneNumber', { defaultValue: phone }) },
  { title: 'common.invoiceAddress', value: address, edit: () => navigate('EditInvoiceAddress') },
];

export const MyAccountScreen = () => {
  const profile = useSelector(selectProfile);
  const load = useRequestOnFocus({ type: 'GET_PROFILE_INFOS' }, { once: true });
  // The menu has told the first name and the e-mail address already; the rest comes with this page's own answer.
  const isKnown = profile.emailConfirmed !== null;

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
