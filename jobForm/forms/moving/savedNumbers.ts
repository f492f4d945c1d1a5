/** Reads a saved list of numbers, padded or cut to `length`. */
export const savedNumbers = (saved: unknown, length: number) => {
  const answers: unknown[] = Array.isArray(saved) ? saved : [];
  return Array.from({ length }, (_, index) => {
    const answer = answers[index] ?? '';
    return answer === '' || Number.isNaN(Number(answer)) ? null : Number(answer);
  });
};
