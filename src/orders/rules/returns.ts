import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { storageKeys } from '@/contract/names/storageKeys';
import { ORDER_STATUSES } from '@/contract/orders';
import type { ParcelRecord } from '@/contract/records/order';
import type { ProductRecord } from '@/contract/records/product';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { parseJSONArrayString } from '@/core/values/json';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import type { ReturnEntry } from '@/orders/routes';
import { getProfile } from '@/profile/rules/profile';

/** Only the stores of this warehouse can return items. Despite its name, it also applies to real stores. */
export const TEST_INCLUDED_WAREHOUSE_ID = envConfig.production ? '28' : '1';

interface Delivery {
  status?: string | null;
  orderMerchantId?: string | null;
  orderMerchantCode?: string | null;
  category?: string | null;
}

/** True if the store can return unsold items of an order. Missing details get a value that allows the return. */
export const isReturnsEnabled = ({
  status = ORDER_STATUSES.DELIVERED,
  orderMerchantId = envConfig.ZT_DEFAULT_MERCHANT_ID,
  orderMerchantCode = envConfig.ZT_DEFAULT_MERCHANT_CODE,
  category = ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders,
}: Delivery = {}) =>
  getProfile().fmcg_profile.config?.warehouse_id === TEST_INCLUDED_WAREHOUSE_ID &&
  orderMerchantId === envConfig.ZT_DEFAULT_MERCHANT_ID &&
  orderMerchantCode === envConfig.ZT_DEFAULT_MERCHANT_CODE &&
  category === ACTIVITY_CATEGORY_CAMELCASE_NAMES.myOrders &&
  status === ORDER_STATUSES.DELIVERED;

const pendingReturns = () => parseJSONArrayString(keyValueStore.get(storageKeys.PENDING_RETURNS));

/** True if this phone has already requested a return of the parcel. */
export const isReturnPending = (referenceId?: string) => pendingReturns().includes(referenceId);

export const keepPendingReturn = (referenceId: string) => {
  if (isReturnPending(referenceId)) return;
  keyValueStore.set(storageKeys.PENDING_RETURNS, JSON.stringify([...pendingReturns(), referenceId]));
};

/**
 * The products of a parcel that the store can return. Their prices and highest quantities come from the parcel, and
 * their pictures from `products`. A parcel can have two lines of one product, for example if a bundle has it, too.
 */
export const returnableEntries = (
  { items = [], merchant_id }: ParcelRecord,
  products: readonly ProductRecord[],
): ReturnEntry[] =>
  [...new Set(items.map(({ product_id }) => product_id))].flatMap((id) => {
    const lines = items.filter(({ product_id }) => product_id === id);
    const delivered = sum(lines.map(({ quantity }) => quantity));
    const paid = sum(lines.map(({ amount }) => amount?.value));
    if (!id || delivered < 1 || !paid) return [];
    const { variant_name, trade_name, size, format, is_single, image, brand_image } =
      products.find((product) => product.id === id) ?? {};
    const productInfo: ProductRecord = {
      id,
      merchant_id,
      display_name: lines[0]?.name,
      variant_name,
      trade_name,
      size,
      format,
      is_single,
      image,
      brand_image,
      price: paid / delivered,
      discountRate: 0,
      min_qty: 1,
      max_qty: delivered,
      quantity: 0,
      // Mark the product as available, because the store can return it even if it is out of stock.
      is_available: 1,
      isHide: '0',
      IsAvailableFromHidePromo: 1,
    };
    return [{ quantity: 0, amount: 0, productInfo }];
  });

export const returnTotals = (entries: readonly ReturnEntry[] = []) => ({
  refund: roundNumberToTwoDecimals(sum(entries.map(({ amount }) => amount))),
  units: sum(entries.map(({ quantity }) => quantity ?? 0)),
});
