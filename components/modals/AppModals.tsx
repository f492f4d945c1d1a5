import { type ComponentType, createElement, lazy, Suspense, useEffect, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { attempt } from '../../services/attempt';
import { canAskNotifications } from '../../services/platform/push';
import { selectModals } from '../../store/modalManager';
import { useDispatch } from '../../store/useDispatch';
import { selectVip } from '../../store/vip';
import { checkUpdateMessage } from './checkUpdateMessage';

/** A dialog's code loads when it first shows. If that fails, the app goes on without the dialog. */
const dialog = <Props extends { visible: boolean }>(load: () => Promise<ComponentType<Props>>) => {
  const Dialog = lazy<ComponentType<Props>>(async () => ({ default: (await attempt(load)) ?? (() => null) }));
  return (props: Props) => {
    const [needed, setNeeded] = useState(props.visible);
    if (props.visible && !needed) setNeeded(true);
    return needed && <Suspense>{createElement(Dialog, props)}</Suspense>;
  };
};

const MajorUpdateAvailableModal = dialog(() =>
  import('./MajorUpdateAvailableModal').then((file) => file.MajorUpdateAvailableModal),
);
const MinorUpdateAvailableModal = dialog(() =>
  import('./MinorUpdateAvailableModal').then((file) => file.MinorUpdateAvailableModal),
);
const AskNotificationModal = dialog(() => import('./AskNotificationModal').then((file) => file.AskNotificationModal));
const StoreReviewModal = dialog(() => import('./StoreReviewModal').then((file) => file.StoreReviewModal));
const VipSuccessModal = dialog(() => import('../vip/VipSuccessModal').then((file) => file.VipSuccessModal));
const WhatsNewModal = dialog(() => import('./WhatsNewModal').then((file) => file.WhatsNewModal));

/** The dialogs that any part of the app may raise, each by its flag in the store. */
export const AppModals = () => {
  const flags = useSelector(selectModals, shallowEqual);
  const { calendarend_date } = useSelector(selectVip);
  const dispatch = useDispatch();

  useEffect(() => {
    void attempt(() => checkUpdateMessage(() => dispatch({ type: 'SHOW_UPDATE_INFOS_MODAL' })));
  }, []);

  return (
    <>
      <MajorUpdateAvailableModal visible={flags.showRequireUpdate} />
      <AskNotificationModal
        visible={canAskNotifications && flags.showAskNotificationModal}
        onClose={() => dispatch({ type: 'HIDE_ASK_NOTIFICATION_MODAL' })}
        postSendExpoToken={(token) => dispatch({ type: 'SEND_PUSH_NOTIFICATION_TOKEN', token })}
      />
      <MinorUpdateAvailableModal
        visible={flags.showOptionalUpdate}
        onClose={() => dispatch({ type: 'HIDE_MINOR_UPDATE_MODAL' })}
      />
      <StoreReviewModal
        visible={flags.showReviewModal}
        onClose={() => dispatch({ type: 'HIDE_STORE_REVIEW_MODAL' })}
        rateApp={() => dispatch({ type: 'POST_RATED_APP' })}
      />
      <VipSuccessModal
        visible={flags.showVipModal}
        end_date={calendarend_date}
        onClose={() => dispatch({ type: 'HIDE_VIP_MODAL' })}
      />
      <WhatsNewModal
        visible={flags.showUpdateInfosModal}
        onClose={() => dispatch({ type: 'HIDE_UPDATE_INFOS_MODAL' })}
      />
    </>
  );
};
