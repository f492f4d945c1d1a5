import { startPackage } from './run.mjs';

const expoExport = (platforms, folder, { env, ...options } = {}) =>
  startPackage(
    'expo/bin/cli',
    ['export', '--output-dir', folder, ...platforms.flatMap((platform) => ['--platform', platform])],
    { env: { CI: '1', EXPO_NO_TELEMETRY: '1', ...env }, ...options },
  );

// Browsers load the code that imports reach, and no more.
const shaken = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

export const exportBrowser = (folder, options) => expoExport(['web'], folder, { env: shaken, ...options });
export const exportPhones = (folder, options) => expoExport(['android', 'ios'], folder, options);
