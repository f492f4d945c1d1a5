import { OpenerField } from '@tornelo/tornelo-ui';
import * as v from 'valibot';
import { t } from '../../../services/localizer';
import { navigate } from '../../../services/navigation';
import type { AddressFields } from '../../../store/actions/profile';

export const invoiceAddress = v.object({
  address_name: v.string(),
  place_id: v.nullable(v.string()),
  city_id: v.nullable(v.number()),
});

/** For a saved address the server sends only its text. */
export const savedAddress = (text: string | null): AddressFields => ({
  address_name: text ?? '',
  place_id: null,
  city_id: null,
});

interface InvoiceAddressFieldProps {
  value: AddressFields;
  error?: string;
  onChange: (address: AddressFields) => void;
}

export const InvoiceAddressField = ({ value, error, onChange }: InvoiceAddressFieldProps) => {
  const search = () =>
    navigate('SearchAddress', {
      validateAddressCallback: ({ address_name, place_id = null, city_id = null }) =>
        onChange({ address_name, place_id, city_id }),
    });

  return (
    <OpenerField
      label={t('common.invoiceAddress')}
      placeholder={t('editInvoiceAddress.placeholder')}
      value={value.address_name}
      error={error}
      onPress={search}
    />
  );
};
