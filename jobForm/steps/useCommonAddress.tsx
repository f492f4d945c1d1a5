import { useState } from 'react';
import { t } from '../../services/localizer';
import type { RequestAddress } from '../../store/actions/jobRequest';
import { FlowAddress } from '../fields/address/FlowAddress';
import type { InitialValues } from '../initialValues';
import { type Override, stepOf } from './step';

const startOf = (initialValues: InitialValues): RequestAddress | null => {
  const { address, address_id: id, city_id, place_id, location, addresses } = initialValues;
  return address ? { id, address, city_id, place_id, location } : (addresses?.[0] ?? null);
};

export const useCommonAddress = ({ initialValues }: { initialValues: InitialValues }) => {
  const [address, setAddress] = useState(() => startOf(initialValues));

  const addressConfig = ({ override }: { override?: Override } = {}) =>
    stepOf(
      t('request.step8'),
      <FlowAddress value={address?.address} addresses={initialValues.addresses} onChange={setAddress} />,
      { canGoToNextStep: Boolean(address) },
      override,
    );

  return {
    address,
    address_id: address?.id,
    address_name: address?.address,
    city_id: address?.city_id,
    place_id: address?.place_id,
    addressConfig,
  };
};
