import type { RemittanceReply } from '@/contract/records/remittance';
import type { Numeric } from '@/contract/records/values';
import { findSale } from '@/eservices/requests/findSale';

/**
 * The status of a remittance, by its reference. Returns nothing if the store's history doesn't have the remittance. If
 * the history can't tell, the status is missing.
 */
export const remittanceStatus = async (
  reference: string,
): Promise<(RemittanceReply & { status?: string; amount?: Numeric }) | undefined> => {
  const sale = await findSale(reference);
  return sale && { status: sale.app_status, amount: sale.txn_amount };
};
