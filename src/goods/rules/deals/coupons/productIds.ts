import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { isDiscountVoucher, isHideVoucher, isPromoFlowFMCG, isSKUVoucher, isUUID } from '@/goods/rules/deals/kinds';

/** The id of a promotion's product. If only one supplier has the promotion, the id ends with "#" and the supplier's id. */
export const combinePromoProductIDandMerchant = ({
  motherProductId,
  merchant_id,
}: Pick<VoucherRecord, 'motherProductId' | 'merchant_id'>) =>
  merchant_id ? `${motherProductId}#${merchant_id}` : String(motherProductId ?? '');

/** Reads an id such as "template#7" as the template and its supplier. Other ids don't name a supplier. */
export const splitPromoProductID = (id: VoucherRecord['motherProductId']) => {
  const [template = '', merchant_id] = String(id).split('#');
  return merchant_id && isUUID(template) ? { motherProductId: template, merchant_id } : { motherProductId: id };
};

/** Splits the ids into those of mother products and those of templates. The template ids are grouped by supplier. */
export const separatePromoProductIDs = (ids: readonly string[]) => {
  const motherProductsIDs: string[] = [];
  const productTemplateIDs: Record<string, string[]> = {};
  for (const id of ids.filter(Boolean)) {
    const { motherProductId, merchant_id } = splitPromoProductID(id);
    if (merchant_id) productTemplateIDs[merchant_id] = [...(productTemplateIDs[merchant_id] ?? []), motherProductId];
    else motherProductsIDs.push(id);
  }
  return { motherProductsIDs, productTemplateIDs };
};

export const isVoucherMatchesProduct = (product?: Partial<ProductRecord>, voucher?: Partial<VoucherRecord>) => {
  if (!product || !voucher?.motherProductId) return false;
  const target = String(voucher.motherProductId);
  if (target === product.mother_product_id) return true;
  return target === product.product_template_id && voucher.merchant_id === product.merchant_id;
};

const noProduct = {} as ProductRecord;

/** The first product with this mother product id, or an empty record. */
export const getMotherProduct = (products: readonly ProductRecord[], id: unknown) =>
  products.find(({ mother_product_id }) => mother_product_id === String(id)) ?? noProduct;

const shown = [
  'voucher_value',
  'voucher_description',
  'voucher_details',
  'voucher_image',
  'voucher_banner_image',
  'voucher_code',
] as const;

/** True if lists must not show this voucher, for example because its details are missing. */
export const isHideVoucherListing = (voucher: Partial<VoucherRecord> & { campaign?: string }) =>
  (isPromoFlowFMCG({ promo: voucher }) && shown.some((field) => isEmpty(voucher[field]))) ||
  (isEmpty(voucher.voucher_code) && isEmpty(voucher.campaign)) ||
  isHideVoucher(voucher) ||
  (isDiscountVoucher(voucher) && isSKUVoucher(voucher) && toNumber(voucher.rebate_value) < 0);
