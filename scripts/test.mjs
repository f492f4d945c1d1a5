import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { exportBrowser, forStandIn } from './export.mjs';
import { install } from './install.mjs';
import { startPackage } from './run.mjs';
import { checkLint, checkTypes, quiet, step } from './step.mjs';

install();
const folder = mkdtempSync(join(tmpdir(), 'kavoro-test-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
const app = join(folder, 'app');
const jestReport = join(folder, 'jest.json');
const roadsReport = join(folder, 'roads.json');

const [built, ...checks] = await Promise.all([
  step('browser app', exportBrowser(app, { ...quiet, env: forStandIn })),
  checkTypes(),
  checkLint(),
  step('unused code', startPackage('knip/bin/knip.js', [], quiet)),
  step('tests', startPackage('jest/bin/jest.js', ['--json', `--outputFile=${jestReport}`], quiet)),
]);

// They come last, alone: on a busy machine a browser's waits run out. A page can also stop answering
// without a known cause: a road that fails gets a second try, and is named when it passes then.
const env = { BUILT_APP: app, PLAYWRIGHT_JSON_OUTPUT_FILE: roadsReport };
const roads =
  built &&
  (await step(
    'browser roads',
    startPackage('@playwright/test/cli.js', ['test', '--retries=1', '--reporter=line,json'], { ...quiet, env }),
  ));

const read = (report) => {
  try {
    return JSON.parse(readFileSync(report, 'utf8'));
  } catch {
    return {};
  }
};
const { numPassedTests = 0, numFailedTests = 0 } = read(jestReport);
const { stats: { expected = 0, flaky = 0, unexpected = 0 } = {}, suites = [] } = read(roadsReport);
const triedTwice = ({ specs = [], suites = [] }) => [
  ...specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky')).map(({ title }) => title),
  ...suites.flatMap(triedTwice),
];
for (const title of suites.flatMap(triedTwice)) console.log(`Passed only on the second try: ${title}`);
console.log(`\n${numPassedTests + expected + flaky} passed, ${numFailedTests + unexpected} failed`);
process.exitCode = roads && checks.every(Boolean) ? 0 : 1;
