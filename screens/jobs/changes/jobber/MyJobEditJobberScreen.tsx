import { ButtonV2, Select } from '@tornelo/tornelo-ui';
import { useState } from 'react';
import { Unloaded } from '../../../../components/page/Unloaded';
import { useRequestOnFocus } from '../../../../components/page/useRequestOnFocus';
import { t } from '../../../../services/localizer';
import { navigate } from '../../../../services/navigation';
import type { ScreenProps } from '../../../../services/routeParams';
import type { OfferCancelDetails, OfferCancelReason } from '../../../../store/actions/offers';
import { getContactReasons } from '../reasons';
import { JobberChangePage } from './JobberChangePage';

/** The reasons for which neither another date nor another jobber would help. */
const NO_MORE_NEED: OfferCancelReason[] = ['poster_other_solution', 'poster_doesnt_need_anymore'];

/** Asks why a jobber is to be changed or cancelled. */
export const MyJobEditJobberScreen = ({ route: { params } }: ScreenProps<'MyJobEditJobber'>) => {
  const { offer, jobId } = params;
  const [cancelDetails, setCancelDetails] = useState<OfferCancelDetails>();
  const [chosen, choose] = useState<{ value: OfferCancelReason; label: string }>();
  const load = useRequestOnFocus(
    { type: 'GET_CANCEL_OFFER_DATA', offerId: offer.id, callback: setCancelDetails },
    { once: true },
  );

  const goOn = () => {
    if (!chosen || !cancelDetails) return;
    const cancellation = { offer, cancelDetails, reason: chosen.value };
    if (NO_MORE_NEED.includes(chosen.value)) {
      navigate('MyJobEditJobberCancel', { ...cancellation, headerTitle: chosen.label, showFees: true });
    } else {
      navigate('MyJobEditJobberChoice', { ...cancellation, jobId });
    }
  };

  return (
    <JobberChangePage
      step="reason"
      from="start"
      title={t('editJobber.changeOrCancelJobber')}
      text={cancelDetails && t('editJobber.changeOrCancelJobberReasonTitle', { firstName: offer.jobber.first_name })}
      showsHelp={!!cancelDetails}
    >
      {cancelDetails ? (
        <>
          <Select
            placeholder={t('contactCustomerServiceScreen.selectReason')}
            dropdownTitle={t('contactCustomerServiceScreen.chooseReason')}
            options={getContactReasons()}
            value={chosen?.value}
            onChange={choose}
          />
          <ButtonV2.Large block title={t('common.continue')} disabled={!chosen} onPress={goOn} />
        </>
      ) : (
        <Unloaded load={load} />
      )}
    </JobberChangePage>
  );
};
