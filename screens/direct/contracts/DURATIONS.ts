/** The text of each way to agree on the hours. */
export const DURATIONS = {
  fixed: 'kavoroDirect.contract.nbFixedHours',
  variable: 'kavoroDirect.contract.nbVariableHours',
} as const;
