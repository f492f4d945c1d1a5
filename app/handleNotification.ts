import { Api } from '../requests/Api';
import { type NotificationRedirection, openNotificationTarget } from '../services/notificationTarget';

type Id = string | number;

interface Content {
  data?: (NotificationRedirection & { marketing_push_id?: Id }) | null;
}

/** Every answer will do: a refusal would take the customer away from the page that opens. */
const reportOpened = (push: Id) =>
  Api.put(`/marketing_pushes/${encodeURIComponent(push)}/open`, null, { validateStatus: () => true }).catch(() => {});

/** A tapped notification opens its target; a marketing one is also reported as opened. */
export const handleNotification = ({ data }: Content) => {
  if (!data) return;
  if (data.marketing_push_id) reportOpened(data.marketing_push_id);
  openNotificationTarget(data);
};
