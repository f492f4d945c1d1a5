import { useState } from 'react';
import { t } from '../../../../services/localizer';
import type { RequestAddress } from '../../../../store/actions/jobRequest';
import { FlowAddress } from '../../../fields/address/FlowAddress';
import type { InitialValues } from '../../../initialValues';
import { stepOf } from '../../../steps/step';

/** A draft keeps the whole record, an earlier request only its text. */
const startOf = (initialValues: InitialValues): RequestAddress | null => {
  const { destination_address: saved, destination_address_id: id } = initialValues;
  if (typeof saved !== 'string') return saved ?? null;
  const { destination_city_id: city_id, destination_place_id: place_id } = initialValues;
  return saved ? { id, address: saved, city_id, place_id } : null;
};

/** Where everything is brought to. */
export const useCommonDestinationAddress = ({ initialValues }: { initialValues: InitialValues }) => {
  const [destination, setDestination] = useState(() => startOf(initialValues));

  const destinationAddressConfig = (title = t('commonDestinationAddress.title')) =>
    stepOf(
      title,
      <FlowAddress value={destination?.address} addresses={initialValues.addresses} onChange={setDestination} />,
      { canGoToNextStep: Boolean(destination) },
    );

  return { destination, destinationAddressConfig };
};
