import type { MerchantRecord } from '@/contract/records/merchant';
import { envConfig } from '@/core/settings/envConfig';

/** The supplier with that id. Ids come as numbers, too. */
export const getMerchant = (id: string | undefined, merchants: readonly MerchantRecord[] = []) =>
  merchants.find((merchant) => String(merchant.id) === String(id));

/** The maker delivers what is ordered there. */
export const isZentaroFulFillment = (merchant?: Partial<MerchantRecord> | null) =>
  merchant?.fulfillmentType === envConfig.ZT_DEFAULT_MERCHANT_CODE;

// The maker's own shop
export const isZentaroFMCG = (code?: string) => code === envConfig.ZT_DEFAULT_MERCHANT_CODE;
export const isZentaroFMCGById = (id?: string | number) => String(id) === envConfig.ZT_DEFAULT_MERCHANT_ID;
