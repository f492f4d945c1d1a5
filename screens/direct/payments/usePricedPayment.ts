import { useEffect, useState } from 'react';
import { useAnswer } from '../../../components/page/useAnswer';
import { Api, mustHave } from '../../../requests/Api';
import type { Frequency, HourBounds, PricingSimulation } from '../../../store/actions/direct';

interface Work {
  nb_hours: number;
  price_per_hour: number;
}
interface Pricing extends PricingSimulation {
  jobber_price?: number;
  total_price?: number;
}
interface EditablePayment extends Work, Pricing, HourBounds {
  frequency: Frequency;
  urssaf?: boolean;
  price_per_hour_min?: number;
  price_per_hour_max?: number;
}

/** The debounce delay before a change is priced. */
const PAUSE_BEFORE_PRICING = 400;

/** A payment to come, as the customer has changed it and the server has priced it since. */
export const usePricedPayment = (relationId: number, paymentId: number, isDragging: boolean) => {
  const [work, setWork] = useState<Work>();
  const [pricing, setPricing] = useState<Pricing>();
  const load = useAnswer(
    () => mustHave('price_per_hour', Api.get<EditablePayment>(`/direct/${relationId}/payments/${paymentId}/edit`)),
    {
      onAnswer: () => {
        setWork(undefined);
        setPricing(undefined);
      },
    },
  );

  useEffect(() => {
    if (!work || isDragging) return;
    let isLatest = true;
    const simulatePricing = () =>
      Api.get<Pricing>(`/direct/${relationId}/simulate_pricing`, { ...work }).then(
        ({ data }) => isLatest && setPricing((last) => ({ ...last, ...data.data })),
        // On a failure the last figures stay.
        () => {},
      );
    const timer = setTimeout(simulatePricing, PAUSE_BEFORE_PRICING);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [relationId, work, isDragging]);

  const payment = load.answer && { ...load.answer, ...pricing, ...work };
  const change = (changed: Partial<Work>) =>
    payment && setWork({ nb_hours: payment.nb_hours, price_per_hour: payment.price_per_hour, ...changed });

  return { payment, load, change };
};
