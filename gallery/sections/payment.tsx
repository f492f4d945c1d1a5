import type { ReactNode } from 'react';
import { BookJobberCesu } from '../../components/payment/BookJobberCesu';
import { BookJobberDeclaration } from '../../components/payment/BookJobberDeclaration';

const press = () => {};

export const payment: Record<string, ReactNode> = {
  BookJobberCesu: (
    <>
      <BookJobberCesu cesuEligibility="eligible" amount={60} selected showSeparator onToggleValueChange={press} />
      <BookJobberCesu cesuEligibility="not_eligible_category" selected={false} onToggleValueChange={press} />
    </>
  ),
  BookJobberDeclaration: (
    <BookJobberDeclaration
      optional
      firstName="Julie"
      taxes={20.4}
      priceAfter50pCredit={60.2}
      eligibleForCredit
      selected={false}
      onToggleValueChange={press}
    />
  ),
};
