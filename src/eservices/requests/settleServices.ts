import { unsettledPayments } from '@/services/payments/unsettledPayments';

/** Looks up the service payments whose result is unknown, and shows the owner how they ended. */
export const settleServices = async (): Promise<void> => {
  // Usually all results are known. So load the code that looks up payments only if a result is missing.
  if (!unsettledPayments().length) return;
  const [{ services }, { settlePayments }] = await Promise.all([
    import('@/eservices/payment/requests/services'),
    import('@/services/payments/earlierPayments'),
  ]);
  await Promise.all(Object.values(services).map(({ kind }) => settlePayments(kind)));
};
