/** How many letters must be added, left out or exchanged to make one text of the other. */
export const levenshteinDistance = (from: string, to: string) => {
  let distances = Array.from({ length: to.length + 1 }, (_, length) => length);
  for (let row = 1; row <= from.length; row++) {
    const next = [row];
    for (let column = 1; column <= to.length; column++) {
      const exchange = distances[column - 1]! + (from[row - 1] === to[column - 1] ? 0 : 1);
      next.push(Math.min(distances[column]! + 1, next[column - 1]! + 1, exchange));
    }
    distances = next;
  }
  return distances[to.length]!;
};

/** From 0 for nothing in common to 1 for equal texts. */
export const similarity = (one: string, other: string) => {
  const longest = Math.max(one.length, other.length);
  return (longest - levenshteinDistance(one, other)) / longest;
};
