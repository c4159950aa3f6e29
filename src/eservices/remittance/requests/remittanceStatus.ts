import type { RemittanceReply } from '@/contract/records/remittance';
import type { Numeric } from '@/contract/records/values';
import { findSale } from '@/eservices/requests/findSale';

/** How a remittance stands, by its reference; nothing when there is none. An empty record leaves its end open. */
export const remittanceStatus = async (
  reference: string,
): Promise<(RemittanceReply & { status?: string; amount?: Numeric }) | undefined> => {
  const sale = await findSale(reference);
  return sale && { status: sale.app_status, amount: sale.txn_amount };
};
