import type { CartData } from '@/contract/records/cart';
import type { EarliestDeliveryDate, MerchantRecord } from '@/contract/records/merchant';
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

/** Among suppliers, or those who have hits for a search. */
export const getZentaroMerchant = <M extends { id: string }>(merchants: readonly M[]) =>
  merchants.find(({ id }) => isZentaroFMCGById(id));

/** The store has an order with it that is under way. */
export const isMerchantWithExistingOrder = ({ with_existing_order }: Partial<MerchantRecord> = {}) =>
  Boolean(with_existing_order);

/** A supplier that stands among the categories has its own id as that of the category. */
export const isRecommendedMerchant = (categoryId?: string, merchantId?: string) =>
  Boolean(categoryId) && categoryId === merchantId;

const known = new WeakMap<object, ReadonlySet<string>>();

/** Each supplier asks it after each change of the store. */
export const hasMerchantProductInCart = ({
  merchant,
  cart,
}: {
  merchant: Partial<MerchantRecord>;
  cart: CartData['objProductList'];
}) => {
  const suppliers =
    known.get(cart) ?? new Set(Object.values(cart).map(({ productInfo }) => String(productInfo.merchant_id)));
  known.set(cart, suppliers);
  return suppliers.has(String(merchant.id));
};

export const getEarliestDelDateByMerchantId = (
  merchantId: string | undefined,
  earliestDeliveryDates: readonly EarliestDeliveryDate[],
) => earliestDeliveryDates.find(({ merchant_id }) => merchant_id === String(merchantId));
