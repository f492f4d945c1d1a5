import { Api } from '../requests/Api';
import { idFrom } from '../services/idFrom';
import { type NotificationRedirection, openNotificationTarget } from '../services/notificationTarget';

interface Content {
  data?: (NotificationRedirection & { marketing_push_id?: string | number }) | null;
}

/** Every answer will do: a refusal would take the customer away from the page that opens. */
const reportOpened = (push: number) =>
  Api.put(`/marketing_pushes/${push}/open`, null, { validateStatus: () => true }).catch(() => {});

/** A tapped notification opens its target; a marketing one is also reported as opened. */
export const handleNotification = ({ data }: Content) => {
  if (!data) return;
  const push = idFrom(data.marketing_push_id);
  if (push) reportOpened(push);
  openNotificationTarget(data);
};
