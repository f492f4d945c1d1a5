import { TurboModuleRegistry } from 'react-native';

/** Whether this build holds a library's native part; a plain Expo shell doesn't. */
export const hasNativeSide = (module: string) => TurboModuleRegistry.get(module) !== null;

/** To ask before `import`: on phones, a library that breaks while it loads ends the app instead of rejecting. */
export const needNativeSide = (module: string) => {
  if (!hasNativeSide(module)) throw new Error(`${module} is not part of this build`);
};
