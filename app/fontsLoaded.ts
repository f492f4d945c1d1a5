import { cerebriBold, cerebriMedium, cerebriRegular, cerebriSemiBold, iconic } from '@tornelo/tornelo-ui';
import { attempt } from '../services/attempt';
import { loadFonts } from '../services/platform/fonts';

/** The first screen's fonts. */
export const fontsLoaded = attempt(() =>
  loadFonts({
    'cerebri-bold': cerebriBold,
    'cerebri-semibold': cerebriSemiBold,
    'cerebri-medium': cerebriMedium,
    'cerebri-regular': cerebriRegular,
    iconic,
  }),
);
