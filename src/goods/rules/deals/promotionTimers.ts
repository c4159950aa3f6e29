import { storageKeys } from '@/contract/names/storageKeys';
import type { PromoTimer } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';

/** How long the checkout vouchers still hold that the owner has been offered, by the promotion's id. */
export const getPromotionTimers = () =>
  keyValueStore.getJSONObject<Record<string, PromoTimer>>(storageKeys.TOC_CHECKOUT_TIMERS);
