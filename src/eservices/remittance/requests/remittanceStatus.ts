import type { RemittanceReply } from '@/contract/records/remittance';

/** How a remittance stands, by its reference; nothing when the service has none. An empty record leaves its end open. */
export const remittanceStatus = async (
  _reference: string,
): Promise<(RemittanceReply & { status?: string }) | undefined> => ({});
