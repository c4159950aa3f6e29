import type { NewOrderItem } from '@/contract/records/order';
import type { PaymentSession } from '@/contract/records/payment';
import { answered } from '@/services/requests/requestFailure';
import { tellFailure } from '@/services/requests/tellFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { INITIATE_PAYMENT_SESSION } from './paymentMethodDocuments';

interface CardPayment {
  merchantID: string;
  amount: number;
  merchantProfileID: number;
  items: readonly NewOrderItem[];
}

/** Starts a payment by card for a draft of an order. Nothing is charged yet. */
export const useInitiatePaymentSession = () => {
  const { queryData, loading } = useZTMutation<{ response: PaymentSession }, CardPayment>({
    query: INITIATE_PAYMENT_SESSION,
    location: 'INITIATE_PAYMENT_SESSION',
    onCompleted: ({ response }) => answered(response),
    onError: tellFailure,
  });
  /** Returns undefined if there is no session. */
  const initiatePayment = async (variables: CardPayment) => (await queryData({ variables })).data?.response;
  return { initiatePayment, loading };
};
