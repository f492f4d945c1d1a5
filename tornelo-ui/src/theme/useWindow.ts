import { Platform, useWindowDimensions } from 'react-native';

/** In a wide browser window the app is a phone-sized column in the middle. */
const MAX_WIDTH = Platform.OS === 'web' ? 480 : undefined;

export const columnWidth = (windowWidth: number) => Math.min(windowWidth, MAX_WIDTH ?? windowWidth);

/** Keeps the content of a modal, which covers the whole window, as wide as the app. */
export const column = { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' } as const;

/** The size of the app's column as it is now. */
export const useWindow = () => {
  const { width, height } = useWindowDimensions();
  return { width: columnWidth(width), height };
};
