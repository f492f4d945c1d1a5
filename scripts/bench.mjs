import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createMeasures } from './bench/measures.mjs';
import { exportBrowser, forStandIn } from './export.mjs';
import { freePort } from './freePort.mjs';
import { install, root } from './install.mjs';
import { startMarketplace } from './run.mjs';
import { quiet, step } from './step.mjs';

const RUNS = 7;

install();
const { chromium } = await import('@playwright/test');
const { browser } = await import('./browser.mjs');
const { serve } = await import('./serve.mjs');

const marketplacePort = await freePort(0);
startMarketplace(marketplacePort, { stdio: 'ignore' });

const folder = mkdtempSync(join(tmpdir(), 'kavoro-bench-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

const built = async (name, cwd) => {
  const app = join(folder, name);
  if (!(await step(name, exportBrowser(app, { ...quiet, cwd, env: forStandIn })))) process.exit(1);
  return app;
};
const served = async (app) => `http://localhost:${(await serve(app, 0)).address().port}`;

const addresses = {
  // As for the browser roads, BUILT_APP names an app that is built already.
  app: await served(process.env.BUILT_APP ?? (await built('Kavoro', root))),
  blank: await served(await built('blank', join(root, 'scripts/bench/blank'))),
  marketplace: `http://localhost:${marketplacePort}`,
};
const driven = await chromium.launch(browser(marketplacePort));
const { memory, ...timed } = await createMeasures(driven, addresses);

// Interleaved, so that a busy moment of the machine affects all alike; the first round warms up.
const runs = Object.fromEntries(Object.keys(timed).map((name) => [name, []]));
for (let run = 0; run <= RUNS; run++) {
  for (const [name, measure] of Object.entries(timed)) {
    const result = await measure();
    if (run > 0) runs[name].push(result);
  }
}
const heap = await memory();
await driven.close();

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const middle = (name, what) => median(runs[name].map((run) => run[what]));
// Noise only ever adds time, so each keystroke counts with its fastest run.
const keystroke = (name) => median(runs[name][0].map((_, letter) => Math.min(...runs[name].map((run) => run[letter]))));
const start = (name) => [
  middle(name, 'time') / middle('blank', 'time'),
  `${Math.round(middle(name, 'time'))} ms, the empty app ${Math.round(middle('blank', 'time'))}`,
];

/** Name, limit, figure, and what the figure comes from. */
const rows = [
  [
    'JavaScript to the first screen, kB gzip',
    480,
    middle('welcome', 'scripts'),
    `the empty app ${Math.round(middle('blank', 'scripts'))}`,
  ],
  ['welcome page, times the empty app', 2.8, ...start('welcome')],
  ['home with its content, times the empty app', 3.3, ...start('home')],
  ['press to the next form step, ms', 100, median(runs.step)],
  ['keystroke in the search, ms', 16, keystroke('search')],
  ['keystroke in a chat of 500 messages, ms', 16, keystroke('chat')],
  ['longest frame scrolling 500 requests, ms', 50, median(runs.scroll)],
  [
    'memory after 20 rounds, times the first',
    1.2,
    heap.last / heap.first,
    `${heap.last.toFixed(1)} MB, at first ${heap.first.toFixed(1)}`,
  ],
];
console.table(
  Object.fromEntries(
    rows.map(([name, limit, figure, from = '']) => [
      name,
      { measured: Number(figure.toPrecision(3)), limit, met: figure <= limit, from },
    ]),
  ),
);
process.exit(rows.every(([, limit, figure]) => figure <= limit) ? 0 : 1);
