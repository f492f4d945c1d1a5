export const toCents = (amount: number) => Math.round(amount * 100) / 100;

const euro = new Intl.NumberFormat('fr-FR', {
  style: 'currency',
  currency: 'EUR',
  trailingZeroDisplay: 'stripIfInteger',
});

/** "1 234,50 €", as the marketplace writes it in papers and messages. */
export const euros = (amount: number) => euro.format(amount);

/** "1 234,50 CHF", in the currency of the customer's country. */
export const amountIn = (country: string, amount: number) =>
  new Intl.NumberFormat('fr-FR', { style: 'currency', currency: country === 'ch' ? 'CHF' : 'EUR' }).format(amount);
