import type { ReactNode } from 'react';
import { BookJobberCesu } from '../../components/payment/BookJobberCesu';

const press = () => {};

export const payment: Record<string, ReactNode> = {
  BookJobberCesu: (
    <>
      <BookJobberCesu cesuEligibility="eligible" amount={60} selected showSeparator onToggleValueChange={press} />
      <BookJobberCesu cesuEligibility="not_eligible_category" selected={false} onToggleValueChange={press} />
    </>
  ),
};
