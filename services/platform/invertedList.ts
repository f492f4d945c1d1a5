/** More props for an inverted list, given the ids of its rows. Phones need none: they read and scroll it as it shows. */
export const invertedListProps = (_rowIds: string[]): object => ({});
