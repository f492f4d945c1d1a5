import { useSyncExternalStore } from 'react';
import { Localizer } from '../../texts/localizer';
import { InfosModal } from './InfosModal';

export interface Dialog {
  title?: string;
  message?: string;
  /** By default "D'accord". */
  button?: string;
  onPress?: (() => void) | null;
}

let waiting: Dialog[] = [];
/** The last dialog stays drawn while its window fades out. */
let shown: (Dialog & { visible: boolean }) | undefined;
const listeners = new Set<() => void>();

const change = (dialogs: Dialog[]) => {
  waiting = dialogs;
  shown = waiting[0] ? { ...waiting[0], visible: true } : { ...shown, visible: false };
  for (const redraw of listeners) redraw();
};

const subscribe = (redraw: () => void) => {
  listeners.add(redraw);
  return () => {
    listeners.delete(redraw);
  };
};

/** Says something that the customer must confirm. Several dialogs come one after the other. */
export const showDialog = (dialog: Dialog) => change([...waiting, dialog]);

/** Draws what `showDialog` is given; the app's root holds it once. */
export const DialogHost = () => {
  const dialog = useSyncExternalStore(subscribe, () => shown);
  const confirm = () => {
    change(waiting.slice(1));
    dialog?.onPress?.();
  };
  return (
    dialog && (
      <InfosModal
        visible={dialog.visible}
        title={dialog.title}
        description={dialog.message}
        buttonTitle={dialog.button ?? Localizer.t('tnl.common.agree')}
        onPress={confirm}
      />
    )
  );
};
