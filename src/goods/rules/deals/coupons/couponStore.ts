import { storageKeys } from '@/contract/names/storageKeys';
import type { CouponRecord } from '@/contract/records/coupon';
import type { PromotionRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { parseJSONArrayString } from '@/core/values/json';
import { bulkResolveAdapterCouponToOrderingPromotion } from './toPromotion';

/** Saves these coupons as promotions. They replace all coupons that were saved before. */
export const storeCoupons = (coupons: readonly CouponRecord[]) =>
  keyValueStore.set(storageKeys.ORDERING_COUPONS, JSON.stringify(bulkResolveAdapterCouponToOrderingPromotion(coupons)));

export const getCoupons = () => parseJSONArrayString<PromotionRecord>(keyValueStore.get(storageKeys.ORDERING_COUPONS));
