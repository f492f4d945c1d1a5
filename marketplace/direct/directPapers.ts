import type { EmploymentContract } from '../../store/actions/direct';
import type { Customer } from '../customers/customer';
import { paperUrl } from '../files/documents';
import type { PdfLine } from '../files/pdf';
import { dateText } from '../server/calendar';
import { euros, toCents } from '../server/money';
import { PLAN_NAMES } from './directPricing';
import { priceOf, servicesText } from './directRelation';
import type { PlanPayment, Relation, Salary } from './records';

export const employer = ({ details }: Customer): PdfLine[] => [
  ['Employeur', `${details.first_name} ${details.last_name}`],
  ['Adresse', details.address ?? ''],
];

export const payslip = (customer: Customer, relation: Relation, salary: Salary) => {
  const price = salary.price ?? priceOf(customer, relation, salary);
  const contributions: PdfLine[] = [
    ['Charges salariales', euros(price.employee_part)],
    ['Charges patronales', euros(price.employer_part)],
    [price.deduction_term, euros(-price.deduction)],
  ];
  return paperUrl({
    title: `Bulletin de salaire du ${dateText(salary.payment_date)}`,
    lines: [
      ...employer(customer),
      ['Salarié', relation.jobber.first_name],
      ['Emploi', servicesText(relation)],
      '',
      ['Heures travaillées', `${salary.nb_hours} h`],
      ['Taux horaire net', euros(salary.price_per_hour)],
      ['Salaire net', euros(price.jobber_price)],
      ...(relation.urssaf ? contributions : []),
      ["Total payé par l'employeur", euros(price.total_price)],
      '',
      'Les congés payés sont compris dans le taux horaire, à hauteur de 10 %.',
    ],
  });
};

export const planInvoice = (customer: Customer, { plan, billing_date, price }: PlanPayment) => {
  const net = toCents(price / 1.2);
  return paperUrl({
    title: `Facture du ${dateText(billing_date)}`,
    lines: [
      ['Client', `${customer.details.first_name} ${customer.details.last_name}`],
      '',
      [`Abonnement Kavoro Direct ${PLAN_NAMES[plan]}, un mois`, euros(net)],
      ['TVA 20 %', euros(price - net)],
      ['Total', euros(price)],
    ],
  });
};

export const contractPaper = (customer: Customer, relation: Relation, contract: EmploymentContract) => {
  const { first_name } = relation.jobber;
  const period = relation.frequency === 'weekly' ? 'semaine' : 'mois';
  const hours = `${relation.nb_hours} heures par ${period}`;
  return paperUrl({
    title: 'Contrat de travail à durée indéterminée',
    lines: [
      ...employer(customer),
      ['Salarié', first_name],
      '',
      "Ce contrat est régi par la convention collective des particuliers employeurs et de l'emploi à domicile.",
      '',
      ['1. Date de début', dateText(contract.start_date)],
      ["2. Période d'essai", contract.probation_weeks ? `${contract.probation_weeks} semaines` : 'Aucune'],
      ['3. Lieu de travail', relation.address],
      ['4. Emploi', servicesText(relation)],
      ['5. Durée du travail', contract.duration === 'fixed' ? hours : `Variable, environ ${hours}`],
      ['6. Salaire horaire net', euros(relation.price_per_hour)],
      '',
      `7. ${first_name} a droit à deux jours et demi ouvrables de congés payés par mois travaillé. Les dates sont fixées d'un commun accord, au moins deux mois à l'avance.`,
      '',
      "8. Chacun peut mettre fin au contrat par écrit, en respectant le préavis de la convention collective : une semaine avant six mois d'ancienneté, un mois jusqu'à deux ans, deux mois ensuite.",
      '',
      ["Signature de l'employeur", 'Signature du salarié'],
    ],
  });
};
