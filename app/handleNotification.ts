import { Api } from '../requests/Api';
import { type NotificationRedirection, openNotificationTarget } from '../services/notificationTarget';

interface Content {
  data?: (NotificationRedirection & { marketing_push_id?: string | number }) | null;
}

/** A tapped notification opens its target; a marketing one is also reported as opened. */
export const handleNotification = ({ data }: Content) => {
  if (!data) return;
  const push = data.marketing_push_id;
  if (push) Api.put(`/marketing_pushes/${encodeURIComponent(push)}/open`).catch(() => {});
  openNotificationTarget(data);
};
