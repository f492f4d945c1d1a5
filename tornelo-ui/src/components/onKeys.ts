import { Platform } from 'react-native';

interface KeyPress {
  nativeEvent: { key: string; repeat?: boolean };
  target: unknown;
  currentTarget: unknown;
  preventDefault: () => void;
}

/** What each key does; it may ask for the control that has the focus. */
export type KeyActions = Record<string, ((control: HTMLElement) => void) | undefined>;

/** Props for what a browser's keyboard does on a focused control: `{...onKeys({ ArrowLeft: goBack })}`. */
export const onKeys = (actions: KeyActions) =>
  Platform.OS === 'web' && {
    onKeyDown: (press: KeyPress) => {
      const { key, repeat } = press.nativeEvent;
      const action = actions[key];
      if (!action || press.target !== press.currentTarget) return;
      press.preventDefault();
      // Holding the space bar must not flip a switch to and fro.
      if (key !== ' ' || !repeat) action(press.currentTarget as HTMLElement);
    },
  };
