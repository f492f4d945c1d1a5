import { openURL } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { Api } from '../../requests/Api';

export type SavLine = 'cancellation' | 'booking' | 'kavoro_direct';

/** Calls customer service, at the number that the server gives for this kind of question. */
export const useSavPhoneNumber = () => {
  const [isSavLoading, setSavLoading] = useState(false);

  const callSav = async (kind: SavLine) => {
    setSavLoading(true);
    const answer = await Api.get<{ phone?: string } | null>(`/customer_service_phones/${kind}`).catch(() => null);
    setSavLoading(false);
    const phone = answer?.data.data?.phone;
    if (phone) openURL(`tel:${phone}`);
  };

  return { callSav, isSavLoading };
};
