import { unsettledPayments } from '@/services/payments/unsettledPayments';

/** Looks up all service payments without a known result. Shows the owner, once, how they ended. */
export const settleServices = async (): Promise<void> => {
  // Most starts have no such payment, so they don't load the code below.
  if (!unsettledPayments().length) return;
  const [{ services }, { settlePayments }] = await Promise.all([
    import('@/eservices/payment/requests/services'),
    import('@/services/payments/payOnce'),
  ]);
  await Promise.all(Object.values(services).map(({ kind }) => settlePayments(kind)));
};
