import { showDialog } from '@tornelo/tornelo-ui';
import { t } from '../../../services/localizer';
import { composeSms } from '../../../services/platform/sms';

/** Tells whether the invitation has left. A phone that can't send one says so. */
export const inviteBySms = (numbers: string[], link: string) =>
  composeSms(numbers, t('shareKavoroToFriend.messageLink', { link })).catch(() => {
    showDialog({ title: t('alert.error') });
    return false;
  });
