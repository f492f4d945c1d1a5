import type { TextInput, TextInputChangeEvent } from 'react-native';

/** No-ops on phones: only browsers need these caret and focus fixes. */
export const keepCaret = (_change: TextInputChangeEvent) => {};
export const holdCaret = (_field: TextInput | null) => {};
export const growWithText = (_field: TextInput | null) => {};
export const keepFocus = {};
export const afterPress = (run: () => void) => run();
