import { rmSync } from 'node:fs';
import { exportBrowser, exportPhones } from './export.mjs';
import { install, root } from './install.mjs';
import { ended } from './run.mjs';

install();
rmSync(`${root}/dist`, { recursive: true, force: true });
const codes = await Promise.all([ended(exportBrowser('dist/browser')), ended(exportPhones('dist/phones'))]);
process.exitCode = Math.max(...codes);
