import { unsettledPayments } from '@/services/payments/unsettledPayments';

/** Looks up all service payments without a known result. Shows the owner, once, how they ended. */
export const settleServices = async (): Promise<void> => {
  // Usually the results of all payments are known. Then don't load the code that looks payments up.
  if (!unsettledPayments().length) return;
  const [{ services }, { settlePayments }] = await Promise.all([
    import('@/eservices/payment/requests/services'),
    import('@/services/payments/payOnce'),
  ]);
  await Promise.all(Object.values(services).map(({ kind }) => settlePayments(kind)));
};
