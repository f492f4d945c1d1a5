import type { TextInput, TextInputChangeEvent } from 'react-native';

/** Phones do by themselves what the browser's twin of this file is for. */
export const keepCaret = (_change: TextInputChangeEvent) => {};
export const holdCaret = (_field: TextInput | null) => {};
export const growWithText = (_field: TextInput | null) => {};
export const keepFocus = {};
export const afterPress = (run: () => void) => run();
