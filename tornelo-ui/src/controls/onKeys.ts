import { Platform } from 'react-native';

interface KeyPress {
  nativeEvent: { key: string; repeat?: boolean };
  target: unknown;
  currentTarget: unknown;
  preventDefault: () => void;
}

/** Props for what a browser's keyboard does on a focused control: `{...onKeys({ ArrowLeft: goBack })}`. */
export const onKeys = (actions: Record<string, (() => void) | undefined>) =>
  Platform.OS === 'web' && {
    onKeyDown: (press: KeyPress) => {
      const { key, repeat } = press.nativeEvent;
      const action = actions[key];
      if (!action || press.target !== press.currentTarget) return;
      press.preventDefault();
      // Holding the space bar must not flip a switch to and fro.
      if (key !== ' ' || !repeat) action();
    },
  };
