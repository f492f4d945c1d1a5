import type { BottomModalHandle } from '@tornelo/tornelo-ui';
import type { RefObject } from 'react';
import { watchScreen } from '../../services/navigation';
import { pickerClosing } from '../../services/platform/pickerClosing';

/** Closes a sheet for a picker. The returned function reopens it after a cancel, if its page still shows. */
export const closeForPicker = async (sheet: RefObject<BottomModalHandle | null>) => {
  const stillShows = watchScreen();
  // iOS can't dismiss a modal while it presents a picker.
  await new Promise<void>((closed) => sheet.current?.close(closed));
  return () => {
    setTimeout(() => stillShows() && sheet.current?.open(), pickerClosing);
  };
};
