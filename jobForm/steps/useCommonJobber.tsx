import { useState } from 'react';
import type { Jobber } from '../../store/actions/jobber';
import { FormSelectJobber } from '../fields/choices/FormSelectJobber';
import type { InitialValues } from '../initialValues';
import { type Override, stepOf } from './step';

/** Asks whether the request goes to one of the customer's past jobbers. */
export const useCommonJobber = ({ initialValues }: { initialValues: InitialValues }) => {
  const [jobber, setJobber] = useState<Jobber | false>(initialValues.jobber || false);

  const jobberConfig = ({ override }: { override?: Override } = {}) =>
    stepOf(
      'Voulez-vous refaire appel à un prestataire ?',
      <FormSelectJobber jobbers={initialValues.jobbers ?? []} selectedJobber={jobber} onChange={setJobber} />,
      {},
      override,
    );

  return { jobber, jobberConfig };
};
