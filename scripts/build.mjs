import { rmSync } from 'node:fs';
import { exportBrowser, exportPhones } from './export.mjs';
import { install, root } from './install.mjs';
import { quiet, step } from './step.mjs';

install();
rmSync(`${root}/dist`, { recursive: true, force: true });
const built = await Promise.all([
  step('dist/browser', exportBrowser('dist/browser', quiet)),
  step('dist/phones', exportPhones('dist/phones', quiet)),
]);
process.exitCode = built.every(Boolean) ? 0 : 1;
