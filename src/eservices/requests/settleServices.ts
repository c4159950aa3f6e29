import { unsettledPayments } from '@/services/payments/unsettledPayments';

/** Looks up each payment of a service whose end isn't known. Its owner is told once of those that have ended. */
export const settleServices = async (): Promise<void> => {
  // Most starts have none of any kind, and load nothing for it.
  if (!unsettledPayments().length) return;
  const [{ services }, { settlePayments }] = await Promise.all([
    import('@/eservices/payment/requests/services'),
    import('@/services/payments/payOnce'),
  ]);
  await Promise.all(Object.values(services).map(({ kind }) => settlePayments(kind)));
};
