import type { MerchantOrderPayload } from '@/contract/records/cart';
import { groupAppliedVouchers } from '@/vouchers/rules/evaluation/usedVouchers';

/** The promotions that these orders use: of products, and of whole orders. */
export const appliedVouchers = (payloads: readonly MerchantOrderPayload[]) => [
  ...groupAppliedVouchers({ products: payloads.flatMap(({ productList }) => productList) }),
  ...payloads.flatMap(({ selectedTOCVoucher, appliedTOCCRPVouchers }) => [
    ...(selectedTOCVoucher ? [selectedTOCVoucher] : []),
    ...appliedTOCCRPVouchers,
  ]),
];
