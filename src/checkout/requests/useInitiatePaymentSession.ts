import type { NewOrderItem } from '@/contract/records/order';
import type { PaymentSession } from '@/contract/records/payment';
import { tellFailure } from '@/services/requests/tellFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { INITIATE_PAYMENT_SESSION } from './paymentMethodDocuments';

interface CardPayment {
  merchantID: string;
  amount: number;
  merchantProfileID: number;
  items: readonly NewOrderItem[];
}

/** Begins a payment by card for an order that is still a draft. Nothing is charged by it. */
export const useInitiatePaymentSession = () => {
  const { queryData, loading } = useZTMutation<{ response: PaymentSession }, CardPayment>({
    query: INITIATE_PAYMENT_SESSION,
    location: 'INITIATE_PAYMENT_SESSION',
    onError: tellFailure,
  });
  /** Gives nothing when there is no session. */
  const initiatePayment = async (variables: CardPayment) => (await queryData({ variables })).data?.response;
  return { initiatePayment, loading };
};
