import type { PageCount, Request } from './request';

export interface InAppNotification {
  id: number;
  title: string;
  created_at: string;
  viewed: boolean;
  read: boolean;
  redirection: string | null;
  redirection_id: number | string | null;
  redirection_title: string | null;
}

export interface NotificationPage extends PageCount {
  notifications: InAppNotification[];
}

export interface NotificationRequests {
  GET_NOTIFICATIONS: Request<object, NotificationPage>;
  GET_MORE_NOTIFICATIONS: Request<object, NotificationPage>;
  READ_NOTIFICATION: Request<{ notificationId: number }>;
}
