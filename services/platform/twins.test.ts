import { readdirSync } from 'node:fs';

const twins = readdirSync(__dirname).flatMap((file) => /^(\w+)\.web\.ts$/.exec(file)?.[1] ?? []);

// Types are checked against the phones' files only: what a browser lacks would show when it is called.
test.each(twins)('%s offers the same to phones and browsers', (name) => {
  const [phone, browser] = [require(`./${name}.ts`), require(`./${name}.web.ts`)];
  expect(Object.keys(browser).sort()).toEqual(Object.keys(phone).sort());
});
