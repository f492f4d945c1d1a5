import { slice } from './slice';

export interface Keyboard {
  height: number;
}

export const keyboard = slice<Keyboard>(
  { height: 0 },
  { KEYBOARD_VISIBLE: (_, __, { height }) => ({ height }), KEYBOARD_HIDE: () => ({ height: 0 }) },
);

export const selectKeyboard = (state: { keyboard: Keyboard }) => state.keyboard;
