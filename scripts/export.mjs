import { start } from './run.mjs';

// Leaves out what no import reaches.
const shaken = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

const expoExport = (platforms, folder, { env, ...options } = {}) =>
  start('node_modules/expo/bin/cli', ['export', ...platforms.flatMap((name) => ['-p', name]), '--output-dir', folder], {
    env: { CI: '1', EXPO_NO_TELEMETRY: '1', ...env },
    ...options,
  });

export const exportBrowser = (folder, options) =>
  expoExport(['web'], folder, { ...options, env: { ...shaken, ...options?.env } });

export const exportPhones = (folder, options) => expoExport(['android', 'ios'], folder, options);
