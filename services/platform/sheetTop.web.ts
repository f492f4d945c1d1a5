import type * as phone from './sheetTop';

export const hasBlackSheetTop: typeof phone.hasBlackSheetTop = false;
