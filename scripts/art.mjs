import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { badges } from './art/badges.mjs';
import { covers } from './art/covers.mjs';
import { flags } from './art/flags.mjs';
import { home } from './art/home.mjs';
import { iconFont } from './art/iconFont.mjs';
import { jobPhotos } from './art/jobPhotos.mjs';
import { logos } from './art/logos.mjs';
import { offers } from './art/offers.mjs';
import { payment } from './art/payment.mjs';
import { people } from './art/people.mjs';
import { pictograms } from './art/pictograms.mjs';
import { pictures } from './art/pictures.mjs';
import { referral } from './art/referral.mjs';
import { skills } from './art/skills.mjs';
import { truckPieces } from './art/truck.mjs';

// Makes every font and picture of the app anew from their sources: run it after changing one, and commit the results.
const files = {
  ...badges(),
  ...covers(),
  ...flags(),
  ...home(),
  ...iconFont(),
  ...jobPhotos(),
  ...logos(),
  ...offers(),
  ...payment(),
  ...people(),
  ...pictograms(),
  ...pictures(),
  ...referral(),
  ...skills(),
  ...truckPieces(),
};
for (const [file, content] of Object.entries(files)) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}
