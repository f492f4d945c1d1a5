import { tables } from '.';

const { fr, ...others } = tables;

const outline = (table: object) =>
  Object.fromEntries(
    Object.entries(table).map(([key, entry]) => {
      const placeholders = JSON.stringify(entry).match(/%\{\w+\}|\{\{\w+\}\}/g);
      return [
        key,
        { forms: typeof entry === 'string' ? 'text' : Object.keys(entry), placeholders: new Set(placeholders) },
      ];
    }),
  );

test.each(Object.entries(others))(
  '%s only holds texts of the master table, with its placeholders and plural forms',
  async (_, load) => {
    const table = await load();
    const master = Object.entries(fr).filter(([key]) => key in table);

    expect(outline(table)).toEqual(outline(Object.fromEntries(master)));
  },
);
