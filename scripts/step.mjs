import { ended, startPackage } from './run.mjs';

/** Options for a step's program: its output is kept. */
export const quiet = { stdio: ['ignore', 'pipe', 'pipe'] };

/** Says how long a step took and, when it failed, what it printed. */
export const step = async (name, child) => {
  const start = Date.now();
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => output.push(chunk));
  const passed = (await ended(child)) === 0;
  console.log(`${passed ? '✓' : '✗'} ${name}, ${Math.round((Date.now() - start) / 1000)} s`);
  if (!passed) console.log(`\n${Buffer.concat(output)}`);
  return passed;
};

export const checkTypes = () => step('types', startPackage('typescript/bin/tsc', ['--noEmit'], quiet));
export const checkLint = () => step('lint', startPackage('@biomejs/biome/bin/biome', ['check'], quiet));
