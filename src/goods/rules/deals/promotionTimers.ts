import { storageKeys } from '@/contract/names/storageKeys';
import type { PromoTimer } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';

/** The countdowns of the checkout vouchers that the owner was offered. Each key is the id of a promotion. */
export const getPromotionTimers = () =>
  keyValueStore.getJSONObject<Record<string, PromoTimer>>(storageKeys.TOC_CHECKOUT_TIMERS);
