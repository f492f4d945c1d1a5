export const timesADay = [1, 2, 3].map((value) => ({ value, label: String(value) }));
