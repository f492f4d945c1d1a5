import { navigate } from '../../../services/navigation';
import type { RequestAddress } from '../../../store/actions/jobRequest';

export type TakeAddress = (address: RequestAddress) => void;

/** Opens the address search. For a visitor it searches in the chosen country. */
export const searchAddress = (onChange: TakeAddress, locale?: string) =>
  navigate('SearchAddress', {
    locale,
    validateAddressCallback: (found) => onChange({ address: found.address_name, ...found }),
  });
