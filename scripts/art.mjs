import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { flags } from './art/flags.mjs';
import { iconFont } from './art/iconFont.mjs';
import { people } from './art/people.mjs';
import { pictures } from './art/pictures.mjs';

// Makes every font and picture of the app anew from their sources: run it after changing one, and commit the results.
const files = { ...iconFont(), ...flags(), ...people(), ...pictures() };
for (const [file, content] of Object.entries(files)) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}
