import { type Customer, hasTaxCredit } from '../customers/customer';
import { employer } from '../direct/directPapers';
import { paperUrl } from '../files/documents';
import { euros, toCents } from '../server/money';

/** Work at home for which social charges were paid: employees, and jobbers whom the customer had declared. */
const declaredPayments = ({ relations, jobs }: Customer) => [
  ...relations
    .filter(({ urssaf }) => urssaf)
    .flatMap(({ salaries }) => salaries.map(({ paidAt, price }) => ({ paidAt, amount: price?.total_price ?? 0 }))),
  ...jobs
    .flatMap(({ offers }) => offers)
    .map(({ paidAt, booking }) => {
      const { price = 0, taxes = 0 } = booking?.pricing ?? {};
      return { paidAt, amount: taxes && price + taxes };
    }),
];

/** Of the years that are over, newest first. */
export const taxCertificates = (customer: Customer) => {
  if (!hasTaxCredit(customer)) return [];
  const yearOf = (moment: number) => new Date(moment).getFullYear();
  const totals = new Map<number, number>();
  for (const { paidAt, amount } of declaredPayments(customer)) {
    if (!paidAt || !amount || yearOf(paidAt) === yearOf(customer.clock.now())) continue;
    totals.set(yearOf(paidAt), toCents((totals.get(yearOf(paidAt)) ?? 0) + amount));
  }
  return [...totals]
    .sort(([a], [b]) => b - a)
    .map(([year, total]) => ({
      name: String(year),
      url: paperUrl({
        title: `Attestation fiscale ${year}`,
        lines: [
          ...employer(customer),
          '',
          `Kavoro atteste que la personne désignée ci-dessus a versé en ${year} les sommes suivantes pour l'emploi de salariés à son domicile.`,
          '',
          ['Salaires et charges sociales', euros(total)],
          ["Crédit d'impôt possible (50 %)", euros(toCents(total / 2))],
          '',
          "Reportez le total des salaires et des charges dans la case 7DB de votre déclaration de revenus. Les tickets CESU que votre employeur a financés n'ouvrent pas droit au crédit d'impôt.",
        ],
      }),
    }));
};
