import { getSexes } from '../../services/account/getSexes';
import { navigate } from '../../services/navigation';
import { formatToBirthDate } from '../../services/time/dates';
import type { Profile } from '../../store/profile';
import type { Detail } from './ProfileFields';

/** The rows of the customer's identity, one for each field. */
export const identityDetails = ({ firstName, lastName, sex, birthDate }: Profile) =>
  ({
    firstName: {
      title: 'common.firstName',
      value: firstName,
      isIdentity: true,
      edit: () => navigate('EditFirstName', { defaultValue: firstName }),
    },
    lastName: {
      title: 'common.lastName',
      value: lastName,
      isIdentity: true,
      edit: () => navigate('EditLastName', { defaultValue: lastName }),
    },
    sex: {
      title: 'common.civility',
      value: getSexes().find(({ value }) => value === sex)?.label,
      isIdentity: true,
      edit: () => navigate('EditSex', { defaultValue: sex }),
    },
    birthDate: {
      title: 'editBirthDate.headerTitle',
      value: formatToBirthDate(birthDate),
      isIdentity: true,
      edit: () => navigate('EditBirthDate', { defaultValue: birthDate }),
    },
  }) satisfies Record<string, Detail>;
