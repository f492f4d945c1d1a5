interface NumberFormat {
  delimiter: string;
  separator: string;
}

/** Two decimals, or none for a whole number that is to be stripped. Empty for a number that is missing. */
export const formatNumber = (value: number, { delimiter, separator }: NumberFormat, strip = false) => {
  if (Number.isNaN(Math.abs(value))) return '';
  const [whole = '0', decimals] = Math.abs(value).toFixed(2).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, delimiter);
  const sign = value < 0 ? '-' : '';
  return sign + grouped + (strip ? '' : separator + decimals);
};
