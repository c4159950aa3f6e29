import type { MerchantRecord } from '@/contract/records/merchant';

/** The supplier with that id. Ids come as numbers, too. */
export const getMerchant = (id: string | undefined, merchants: readonly MerchantRecord[] = []) =>
  merchants.find((merchant) => String(merchant.id) === String(id));
