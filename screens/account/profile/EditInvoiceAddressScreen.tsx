import { useSelector } from 'react-redux';
import * as v from 'valibot';
import { EditorPage } from '../../../components/editor/EditorPage';
import { useEditor } from '../../../components/editor/useEditor';
import { t } from '../../../services/localizer';
import { selectProfile } from '../../../store/profile';
import { InvoiceAddressField, invoiceAddress, savedAddress } from './InvoiceAddressField';

export const EditInvoiceAddressScreen = () => {
  const profile = useSelector(selectProfile);
  const form = useEditor({
    schema: v.object({
      address: v.pipe(
        invoiceAddress,
        v.check((address) => Object.values(address).some(Boolean)),
      ),
    }),
    start: { address: savedAddress(profile.address) },
    startsDisabled: true,
    request: 'EDIT_INVOICE_ADDRESS',
    save: (values, send) => send(values),
    serverNames: { address: 'address_name' },
  });

  return (
    <EditorPage title={t('common.invoiceAddress')} form={form}>
      <InvoiceAddressField
        value={form.values.address}
        error={form.errorOf('address')}
        onChange={(address) => form.set('address', address)}
      />
    </EditorPage>
  );
};
