import type { CartData } from '@/contract/records/cart';
import type { CategoryRecord } from '@/contract/records/category';
import type { EarliestDeliveryDate, MerchantRecord } from '@/contract/records/merchant';
import { envConfig } from '@/core/settings/envConfig';

/** The supplier with this id. The ids are compared as texts, because some of them are numbers. */
export const getMerchant = (id: string | undefined, merchants: readonly MerchantRecord[] = []) =>
  merchants.find((merchant) => String(merchant.id) === String(id));

/** True if the app's maker delivers the supplier's goods. */
export const isZentaroFulFillment = (merchant?: Partial<MerchantRecord> | null) =>
  merchant?.fulfillmentType === envConfig.ZT_DEFAULT_MERCHANT_CODE;

// The next two functions return true for the shop of the app's maker.
export const isZentaroFMCG = (code?: string) => code === envConfig.ZT_DEFAULT_MERCHANT_CODE;
export const isZentaroFMCGById = (id?: string | number) => String(id) === envConfig.ZT_DEFAULT_MERCHANT_ID;

/** The shop of the app's maker in a list of suppliers, or in search results that are grouped by supplier. */
export const getZentaroMerchant = <M extends { id: string }>(merchants: readonly M[]) =>
  merchants.find(({ id }) => isZentaroFMCGById(id));

/**
 * The shop of the app's maker. If the store can't order there, this is the first supplier, if possible one that sells in
 * the app.
 */
export const getUsualMerchant = (merchants: readonly MerchantRecord[]) => {
  const suppliers = merchants.filter(({ is_default }) => !is_default);
  return getZentaroMerchant(merchants) ?? suppliers.find(({ user_link }) => !user_link) ?? suppliers[0];
};

/** True if the supplier still has to deliver an earlier order to the store. */
export const isMerchantWithExistingOrder = ({ with_existing_order }: Partial<MerchantRecord> = {}) =>
  Boolean(with_existing_order);

/**
 * True if a tile among the categories is really a supplier. Its ids alone don't show it, because a category may have the
 * same id as its supplier.
 */
export const isRecommendedMerchant = ({ __typename, id, merchant_id }: Partial<CategoryRecord>) =>
  __typename === 'Category' && id === merchant_id;

const known = new WeakMap<object, ReadonlySet<string>>();

/**
 * True if the cart has goods from this supplier. Every supplier's tile asks this, so the suppliers of a cart are
 * collected only once.
 */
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
