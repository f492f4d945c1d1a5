import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { exportBrowser } from './export.mjs';
import { install } from './install.mjs';
import { ended, start } from './run.mjs';

install();
const work = mkdtempSync(join(tmpdir(), 'kavoro-test-'));
process.on('exit', () => rmSync(work, { recursive: true, force: true }));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));
const file = (name) => join(work, name);

/** Runs one step; says how long it took and, when it failed, what it printed. */
const step = async (name, run) => {
  const from = Date.now();
  const child = run({ stdio: ['ignore', 'pipe', 'pipe'] });
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => output.push(chunk));
  const passed = (await ended(child)) === 0;
  console.log(`${passed ? '✓' : '✗'} ${name}, ${Math.round((Date.now() - from) / 1000)} s`);
  if (!passed) console.log(`\n${Buffer.concat(output)}`);
  return passed;
};
const program =
  (script, ...args) =>
  (options) =>
    start(`node_modules/${script}`, args, options);

const built = step('browser app', (options) => exportBrowser(file('app'), options));
const checks = [
  built,
  step('types', program('typescript/bin/tsc', '--noEmit')),
  step('lint', program('@biomejs/biome/bin/biome', 'check')),
  step('unused code', program('knip/bin/knip.js')),
  step('tests', program('jest/bin/jest.js', '--json', `--outputFile=${file('jest.json')}`)),
];
const passed = await Promise.all(checks);

// The browser has the machine to itself: a busy one makes its waits fail.
if (await built) {
  const env = { BUILT_APP: file('app'), PLAYWRIGHT_JSON_OUTPUT_FILE: file('playwright.json') };
  const roads = (options) =>
    start('node_modules/@playwright/test/cli.js', ['test', '--reporter=line,json'], { ...options, env });
  passed.push(await step('browser roads', roads));
}

const report = (name) => {
  try {
    return JSON.parse(readFileSync(file(name), 'utf8'));
  } catch {
    return {};
  }
};
const { numPassedTests = 0, numFailedTests = 0 } = report('jest.json');
const { expected = 0, unexpected = 0 } = report('playwright.json').stats ?? {};
console.log(`\n${numPassedTests + expected} passed, ${numFailedTests + unexpected} failed`);
process.exitCode = passed.every(Boolean) ? 0 : 1;
