import { readFileSync } from 'node:fs';
import { png } from './png.mjs';

/** Each universe's glyph in `assets/sources/skills.svg`, its line drawing among Phosphor's, and the ink of both. */
const UNIVERSES = {
  diy: ['diy', 'hammer', '#9F510C'],
  gardening: ['gardening', 'potted-plant', '#0A8642'],
  move: ['moving', 'truck', '#AB1C1C'],
  maid: ['cleaning', 'broom', '#2AD0EC'],
  pet: ['pet', 'paw-print', '#1CD0B7'],
  it: ['it', 'laptop', '#3038E6'],
  concierge: ['event', 'call-bell', '#FF6449'],
  child: ['child', 'baby-carriage', '#E630AD'],
  tutoring: ['tutoring', 'graduation-cap', '#8043CA'],
};

const shapes = readFileSync('assets/sources/skills.svg', 'utf8').replace(/<\/?svg[^>]*>/g, '');

const glyph = (name, ink) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 22 22">
  <defs>${shapes}</defs><use href="#${name}" fill="${ink}"/></svg>`;

/** The line drawing with a margin, so that it sits well on a tile. */
const line = (name, ink) =>
  readFileSync(`node_modules/@phosphor-icons/core/assets/regular/${name}.svg`, 'utf8')
    .replace('viewBox="0 0 256 256"', 'viewBox="-40 -40 336 336"')
    .replace('fill="currentColor"', `fill="${ink}"`);

export const pictograms = () =>
  Object.fromEntries(
    Object.entries(UNIVERSES).flatMap(([name, [skill, drawing, ink]]) => [
      [`assets/pictograms/${name}.png`, png(glyph(skill, ink), { width: 96, colours: 64 })],
      [`assets/pictograms/${name}Light.png`, png(line(drawing, ink), { width: 96, colours: 32 })],
    ]),
  );
