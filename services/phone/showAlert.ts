import { showDialog } from '@tornelo/tornelo-ui';
import { t } from '../localizer';

/** Only its button closes it. */
export const showAlert = (title: string, message: string, onPress: (() => void) | null = null) =>
  showDialog({ title, message, button: t('common.agree'), onPress });
