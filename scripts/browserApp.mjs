import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { exportQuickly, forStandIn } from './export.mjs';
import { ended } from './run.mjs';
import { serve } from './serve.mjs';

// The app under the browser tests: built into a folder of its own, unless BUILT_APP names one.
const { APP_PORT, BUILT_APP } = process.env;
const folder = BUILT_APP ?? mkdtempSync(join(tmpdir(), 'kavoro-app-'));
if (!BUILT_APP) {
  process.on('exit', () => rmSync(folder, { recursive: true }));
  if (await ended(exportQuickly(folder, { env: forStandIn }))) process.exit(1);
}
await serve(folder, Number(APP_PORT));
