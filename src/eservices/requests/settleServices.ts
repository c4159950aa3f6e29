import { unsettledPayments } from '@/services/payments/unsettledPayments';

/** Under these names the phone keeps the payments of services: most starts have none, and load nothing for it. */
const kinds = ['load', 'cashIn', 'bill', 'digitalCode', 'remittance', 'creditBill'];

/** Looks up each payment of a service whose end isn't known. Its owner is told once of those that have ended. */
export const settleServices = async (): Promise<void> => {
  if (!kinds.some((kind) => unsettledPayments(kind).length)) return;
  const [{ services }, { settlePayments }] = await Promise.all([
    import('@/eservices/payment/requests/services'),
    import('@/services/payments/payOnce'),
  ]);
  await Promise.all(Object.values(services).map(({ kind }) => settlePayments(kind)));
};
