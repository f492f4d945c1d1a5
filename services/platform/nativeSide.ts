import { TurboModuleRegistry } from 'react-native';

/** Whether this build includes a library's native module; Expo Go lacks some. */
export const hasNativeSide = (module: string) => TurboModuleRegistry.get(module) !== null;

/** Call before `import`: on phones, a library that throws while loading crashes the app instead of rejecting. */
export const needNativeSide = (module: string) => {
  if (!hasNativeSide(module)) throw new Error(`${module} is not part of this build`);
};
