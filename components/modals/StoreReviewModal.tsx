import { Icon, openURL } from '@tornelo/tornelo-ui';
import { useEffect } from 'react';
import { t } from '../../services/localizer';
import { appStore } from '../../services/phone/appStore';
import { askStoreReview, canReviewInStore } from '../../services/platform/storeReview';
import { EVENTS, logEvent } from '../../services/reports/analytics';
import { NoticeSheet } from './NoticeSheet';

interface StoreReviewModalProps {
  visible: boolean;
  onClose: () => void;
  rateApp: () => void;
}

// biome-ignore lint/plugin: the palette has no such pink
const PINK = '#FF99C9';

export const StoreReviewModal = ({ rateApp, ...props }: StoreReviewModalProps) => {
  useEffect(() => {
    if (props.visible) void logEvent(EVENTS.rate_kavoro_modal_visible);
  }, [props.visible]);

  const review = () => {
    void logEvent(EVENTS.rate_kavoro_modal_click);
    rateApp();
    if (canReviewInStore) askStoreReview().catch(() => {});
    else void openURL(appStore.app);
  };

  return (
    <NoticeSheet
      {...props}
      picture={<Icon name="love" customSize={60} color={PINK} />}
      title={t('storeReview.title')}
      text={t('storeReview.subtitle')}
      buttonTitle={t('storeReview.review')}
      onPress={review}
      onNotNow={() => logEvent(EVENTS.rate_kavoro_modal_close)}
      notNowColor="muted"
    />
  );
};
