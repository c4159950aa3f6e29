import type { VoucherRecord } from '@/contract/records/voucher';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { isDiscountVoucher, isHideVoucher, isPromoFlowFMCG, isSKUVoucher, isUUID } from '@/vouchers/rules/kinds';

// Promotions name a family of products by its id, or one supplier's product by the id of its template.

export const combinePromoProductIDandMerchant = ({
  motherProductId,
  merchant_id,
}: Pick<VoucherRecord, 'motherProductId' | 'merchant_id'>) =>
  merchant_id ? `${motherProductId}#${merchant_id}` : String(motherProductId ?? '');

/** Such ids by their kind, those of templates under their supplier. */
export const separatePromoProductIDs = (ids: readonly string[]) => {
  const motherProductsIDs: string[] = [];
  const productTemplateIDs: Record<string, string[]> = {};
  for (const id of ids) {
    const [product = '', merchant] = id.split('#');
    if (!id) continue;
    if (merchant && isUUID(product)) productTemplateIDs[merchant] = [...(productTemplateIDs[merchant] ?? []), product];
    else motherProductsIDs.push(id);
  }
  return { motherProductsIDs, productTemplateIDs };
};

const shown = [
  'voucher_value',
  'voucher_description',
  'voucher_details',
  'voucher_image',
  'voucher_banner_image',
  'voucher_code',
] as const;

/** It can't be chosen from a list: it has nothing to show there, or only changes prices. */
export const isHideVoucherListing = (voucher: Partial<VoucherRecord> & { campaign?: string }) =>
  (isPromoFlowFMCG({ promo: voucher }) && shown.some((field) => isEmpty(voucher[field]))) ||
  (isEmpty(voucher.voucher_code) && isEmpty(voucher.campaign)) ||
  isHideVoucher(voucher) ||
  (isDiscountVoucher(voucher) && isSKUVoucher(voucher) && toNumber(voucher.rebate_value) < 0);
