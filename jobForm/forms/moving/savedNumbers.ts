/** A saved list of answers in its full length, whatever was saved of it. */
export const savedNumbers = (saved: unknown, length: number) => {
  const answers: unknown[] = Array.isArray(saved) ? saved : [];
  return Array.from({ length }, (_, index) => {
    const answer = answers[index] ?? '';
    return answer === '' || Number.isNaN(Number(answer)) ? null : Number(answer);
  });
};
