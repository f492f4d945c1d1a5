import type { ContractTerms, DirectRelation, EmploymentContract, Frequency } from '../../store/actions/direct';

interface OfRelation {
  relationId: number;
}
interface OfPayment extends OfRelation {
  paymentId: number;
}

export interface DirectParams {
  KavoroDirectMyRelation: OfRelation;
  KavoroDirectHistory: OfRelation;
  KavoroDirectInvoices: OfRelation;
  KavoroDirectHelpCenter: OfRelation & { faqArticles?: DirectRelation['faq_articles'] };
  KavoroDirectCancelRelation: OfRelation;

  /** `haveToReset`: the bank's page has confirmed a new payment method. */
  KavoroDirectManageRelation: OfRelation & { haveToReset?: boolean };
  KavoroDirectEditHourlyRate: OfRelation & { hourlyRate: number; minPrice?: number; maxPrice?: number };
  KavoroDirectEditNbHours: OfRelation & {
    frequency: Frequency;
    defaultHours: number;
    minHours: number;
    maxHours: number;
  };

  KavoroDirectPaymentManager: OfRelation;
  KavoroDirectEditPayment: OfPayment & { paymentDate: string };
  KavoroDirectTransactionDetails: OfPayment;
  KavoroDirectSubscriptionDetails: OfPayment;

  /** `external`: the employee has not joined the marketplace yet. */
  KavoroDirectAddEmploymentContractOnboarding: OfRelation & { external?: boolean };
  KavoroDirectAddEmploymentContractStep1: OfRelation;
  KavoroDirectAddEmploymentContractStep2: OfRelation &
    Pick<ContractTerms, 'kind' | 'duration'> & { haveContract: boolean };
  KavoroDirectAddEmploymentContractStep4: OfRelation & ContractTerms;
  KavoroDirectAddEmploymentContract: OfRelation & ContractTerms;
  /** `terminated`: the contract has its document. */
  KavoroDirectAddEmploymentContractSuccess: OfRelation & { terminated: boolean };
  KavoroDirectEmploymentContractDetails: OfRelation & { contract: EmploymentContract };
}
