import assistance from '../../../assets/home/assistanceGuarantee.png';
import cancellation from '../../../assets/home/cancellationGuarantee.png';
import insurance from '../../../assets/home/insuranceGuarantee.png';
import payment from '../../../assets/home/paymentGuarantee.png';
import price from '../../../assets/home/priceGuarantee.png';
import security from '../../../assets/home/securityGuarantee.png';
import type { GuaranteeType } from '../../../services/routeParams/home';

export const guaranteePages = {
  phone_assistance: {
    title: 'Garantie accompagnement',
    subtitle: 'Vous avez une question sur un job ? Nous vous répondons en 20 secondes',
    body: 'guarantees.accompaniment',
    picture: assistance,
  },
  verified_profile: {
    title: 'Garantie sécurité',
    subtitle: 'Nous contrôlons qui vient chez vous.',
    body: 'guarantees.security',
    picture: security,
  },
  good_remuneration: {
    title: 'Garantie prix juste',
    subtitle:
      'Nous favorisons les meilleurs tarifs et les meilleures propositions de fonctionnement au bénéfice des clients et des jobbers.',
    body: 'guarantees.price',
    picture: price,
  },
  assurance: {
    title: "Garantie d'assurance",
    subtitle: 'Nous vous protégeons du début à la fin de la prestation, sans franchise.',
    body: 'guarantees.insurance',
    picture: insurance,
  },
  protection_or_cancellation: {
    title: 'Garantie annulation',
    subtitle: 'Nous mettons en oeuvre tous les moyens pour agir rapidement en cas d’imprévu.',
    body: 'guarantees.cancellation',
    picture: cancellation,
  },
  secure_payment: {
    title: ' Garantie financière',
    subtitle: 'Nous protégeons les transactions entre nos membres avec un cadre clair.',
    body: 'guarantees.financial',
    picture: payment,
  },
} as const satisfies Record<GuaranteeType, object>;
