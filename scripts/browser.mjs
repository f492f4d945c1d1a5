import { execFileSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { root } from './install.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(existsSync);

/** Unpacks the Chromium that an npm package brings, with the system libraries and the font it needs. */
const unpacked = () => {
  const { version } = JSON.parse(readFileSync(`${root}/node_modules/@sparticuz/chromium/package.json`, 'utf8'));
  const home = join(tmpdir(), `kavoro-chromium-${version}`);
  if (!existsSync(home)) {
    const part = mkdtempSync(`${home}-`);
    const script = "import chromium from '@sparticuz/chromium'; await chromium.executablePath();";
    // The package unpacks its system libraries only when it believes that it runs in this cloud.
    const env = { ...process.env, TMPDIR: part, AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x' };
    execFileSync(process.execPath, ['--input-type=module', '--eval', script], { cwd: root, env });
    const fonts = `<dir>${home}/fonts</dir><cachedir>${home}/fonts-cache</cachedir>`;
    writeFileSync(join(part, 'fonts/fonts.conf'), `<?xml version="1.0"?><fontconfig>${fonts}</fontconfig>`);
    renameSync(part, home);
  }
  const env = { ...process.env, LD_LIBRARY_PATH: join(home, 'al2023/lib'), FONTCONFIG_PATH: join(home, 'fonts') };
  return { executablePath: join(home, 'chromium'), env };
};

/** The browser named by CHROMIUM, an installed one, or the packages' own. */
const found = () => {
  const executablePath = process.env.CHROMIUM ?? onPath();
  if (executablePath) return { executablePath };
  return process.platform === 'linux' ? unpacked() : { channel: 'chrome' };
};

/** How Playwright launches a browser in which the built app, made for port 4010, finds the marketplace on another. */
export const browser = (marketplacePort) => ({
  ...found(),
  // A bank's page ends under the machine's other name.
  args: [
    `--host-resolver-rules=MAP localhost:4010 localhost:${marketplacePort},MAP 127.0.0.1:4010 127.0.0.1:${marketplacePort}`,
  ],
});
