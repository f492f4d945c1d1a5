const { basename } = require('node:path');

/** Adds code to a file that Expo generates, in front of a place that its template must have. */
module.exports = (mod, place, code) => {
  const { contents, path } = mod.modResults;
  if (!contents.includes(place)) throw new Error(`The template of ${basename(path)} has changed`);
  mod.modResults.contents = contents.replace(place, `${code}${place}`);
  return mod;
};
