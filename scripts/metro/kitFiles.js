const { existsSync, readFileSync } = require('node:fs');
const { dirname, posix } = require('node:path');

const KIT = '@tornelo/tornelo-ui';
const entryPoint = require.resolve(KIT);

const RE_EXPORT = /^export (?:\{([^}]*)\}|\*) from '(.+)';$/gm;
const EXPORT = /^export (?:const (\w+)|\{([^}]*)\})/gm;

const namesIn = (list) => list.split(',').map((name) => name.trim());

const exportsOf = (file) => {
  const [path] = ['ts', 'tsx'].map((type) => `${dirname(entryPoint)}/${file}.${type}`).filter(existsSync);
  return [...readFileSync(path, 'utf8').matchAll(EXPORT)].flatMap(([, name, list]) => name ?? namesIn(list));
};

/** Where the kit's entry point takes each of its names from, and what it is called there. */
const kitFiles = Object.fromEntries(
  [...readFileSync(entryPoint, 'utf8').matchAll(RE_EXPORT)].flatMap(([, list, file]) => {
    const source = file.startsWith('.') ? posix.join(KIT, 'src', file) : file;
    return (list ? namesIn(list) : exportsOf(file)).map((name) => {
      const [original, alias = original] = name.split(' as ');
      return [alias, { source, original }];
    });
  }),
);

module.exports = { KIT, kitFiles };
