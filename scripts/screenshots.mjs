import { install } from './install.mjs';
import { ended, startPackage } from './run.mjs';

install();
process.exitCode = await ended(startPackage('@playwright/test/cli.js', ['test'], { env: { SCREENSHOTS: '1' } }));
