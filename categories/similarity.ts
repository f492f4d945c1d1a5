/**
 * How many letters must be added, left out or exchanged to make one text of the other.
 * Counting ends early, at some number above `most`, once that many are certain.
 */
const levenshteinDistance = (from: string, to: string, most = Number.POSITIVE_INFINITY) => {
  // One row of the table: the distance from the letters read so far to each prefix of `to`.
  const distances = Array.from({ length: to.length + 1 }, (_, length) => length);
  for (let row = 1; row <= from.length; row++) {
    let diagonal = row - 1;
    let least = row;
    distances[0] = row;
    for (let column = 1; column <= to.length; column++) {
      const exchange = diagonal + (from[row - 1] === to[column - 1] ? 0 : 1);
      diagonal = distances[column]!;
      distances[column] = Math.min(diagonal + 1, distances[column - 1]! + 1, exchange);
      least = Math.min(least, distances[column]!);
    }
    if (least > most) return least;
  }
  return distances[to.length]!;
};

/** From 0 for nothing in common to 1 for equal texts. Values below `lowest` are not exact. */
export const similarity = (one: string, other: string, lowest = 0) => {
  const longest = Math.max(one.length, other.length);
  return (longest - levenshteinDistance(one, other, Math.round(longest * (1 - lowest)))) / longest;
};
