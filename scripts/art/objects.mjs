import { existsSync, readFileSync } from 'node:fs';

const emojis = JSON.parse(readFileSync('node_modules/@iconify-json/fluent-emoji-flat/icons.json', 'utf8')).icons;

/** A thing to stand in a scene: a drawing of ours, else the emoji of that name. */
const find = (name) => {
  const file = `assets/sources/objects/${name}.svg`;
  if (!existsSync(file)) {
    if (!emojis[name]) throw new Error(`There is no drawing called ${name}.`);
    return { body: emojis[name].body, width: 32, height: 32, usual: 60 };
  }
  const [, width, height, body] = readFileSync(file, 'utf8').match(/viewBox="0 0 (\S+) (\S+)">([\s\S]*)<\/svg>/);
  return { body, width: Number(width), height: Number(height), usual: Number(height) };
};

/** Draws a thing with the middle of its foot at `x`, `foot`, as `tall` as asked, turned by so many degrees. */
export const place = ([name, x = 285, foot = 118, tall, turn = 0]) => {
  const { body, width, height, usual } = find(name);
  const scale = (tall ?? usual) / height;
  const shadow =
    foot >= 110 && !turn
      ? `<ellipse cx="${x}" cy="${foot}" rx="${(width * scale) / 2}" ry="2.5" fill="#2E3A5C" opacity=".16"/>`
      : '';
  return `${shadow}<g transform="translate(${x} ${foot - (height * scale) / 2}) rotate(${turn}) scale(${scale}) translate(${-width / 2} ${-height / 2})">${body}</g>`;
};
