import { navigate } from '../../../services/navigation';
import type { RequestAddress } from '../../../store/actions/jobRequest';

export type TakeAddress = (address: RequestAddress) => void;

/** Lets the customer find a new address. A visitor's is looked for in the country that he has chosen. */
export const searchAddress = (onChange: TakeAddress, locale?: string) =>
  navigate('SearchAddress', {
    locale,
    validateAddressCallback: (found) => onChange({ address: found.address_name, ...found }),
  });
