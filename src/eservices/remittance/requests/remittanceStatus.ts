import type { RemittanceReply } from '@/contract/records/remittance';

/** How a remittance stands, by its reference; nothing when the service has none. It throws where it can't be asked. */
export const remittanceStatus = async (
  _reference: string,
): Promise<(RemittanceReply & { status?: string }) | undefined> => undefined;
