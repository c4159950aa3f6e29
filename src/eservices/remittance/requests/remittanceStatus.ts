import type { RemittanceReply } from '@/contract/records/remittance';
import type { Numeric } from '@/contract/records/values';
import { findSale } from '@/eservices/requests/findSale';

/**
 * Looks up a remittance in the store's history, by its reference. Returns nothing if the history doesn't have the
 * remittance. If the search in the history fails, the result has no status.
 */
export const remittanceStatus = async (
  reference: string,
): Promise<(RemittanceReply & { status?: string; amount?: Numeric }) | undefined> => {
  const sale = await findSale(reference);
  return sale && { status: sale.app_status, amount: sale.txn_amount };
};
