import { install } from './install.mjs';
import { checkLint, checkTypes } from './step.mjs';

install();
const checks = await Promise.all([checkTypes(), checkLint()]);
process.exitCode = checks.every(Boolean) ? 0 : 1;
