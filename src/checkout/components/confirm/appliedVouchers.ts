import type { MerchantOrderPayload } from '@/contract/records/cart';

/** The promotions for whole orders that these have. */
export const appliedVouchers = (payloads: readonly MerchantOrderPayload[]) =>
  payloads.flatMap(({ selectedTOCVoucher, appliedTOCCRPVouchers }) => [
    ...(selectedTOCVoucher ? [selectedTOCVoucher] : []),
    ...appliedTOCCRPVouchers,
  ]);
