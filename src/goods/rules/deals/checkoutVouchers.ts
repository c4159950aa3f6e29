import { storageKeys } from '@/contract/names/storageKeys';
import type { PromoTimer, VoucherRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { toNumber } from '@/core/values/numbers';
import { isLive } from './isLive';
import { isTOCCheckoutVoucher } from './kinds';
import { getPromotionTimers } from './promotionTimers';

// A supplier's cart earns a checkout voucher if it is large and old enough. Some of these vouchers have a countdown.

type Voucher = Partial<VoucherRecord>;
type Timers = Readonly<Partial<Record<string, PromoTimer>>>;

export const getVoucherFMCGMeta = (voucher?: Voucher | null) => voucher?.fmcg_meta ?? null;
const getPromotionTimer = ({ promoTimer }: Voucher) => promoTimer ?? null;

const setPromotionTimers = (timers: Timers | null) =>
  keyValueStore.set(storageKeys.TOC_CHECKOUT_TIMERS, JSON.stringify(timers ?? {}));

/** Starts a countdown. "1:30" is one and a half hours. If the duration isn't valid, the countdown ends at once. */
export const parseTOCTimerDuration = (duration: unknown): PromoTimer => {
  const startTime = Date.now();
  const text = typeof duration === 'string' ? duration : '';
  const [hours = Number.NaN, minutes = Number.NaN] = text.split(':').map((part) => Number.parseInt(part, 10));
  const isLength = hours >= 0 && minutes >= 0 && minutes <= 59;
  return { duration: text, startTime, endTime: startTime + (isLength ? (hours * 60 + minutes) * 60_000 : 0) };
};

const generatePromoTimer = (voucher: Voucher) => parseTOCTimerDuration(getVoucherFMCGMeta(voucher)?.timer_duration);

const isRunning = ({ startTime, endTime }: PromoTimer) => startTime <= Date.now() && Date.now() <= endTime;

interface QualifyingCart {
  merchantId: string;
  /** The amount after discounts, in pesos. If it is 0, the voucher's target isn't checked. */
  total: number;
  /** The age of the cart, in whole days. */
  age: number;
}

/**
 * Returns the voucher if the supplier's cart has earned it, or null. Some vouchers have a countdown, which starts when
 * a cart first earns them. After the countdown, the voucher isn't offered again.
 */
export const isTOCCEligible = (voucher: VoucherRecord, cart: QualifyingCart, timers: Timers): VoucherRecord | null => {
  const { merchant_id, target_value, cart_age, promotion_id = '' } = voucher;
  const isEarned =
    merchant_id === cart.merchantId &&
    (!cart.total || cart.total >= toNumber(target_value)) &&
    cart.age >= toNumber(cart_age);
  if (!isTOCCheckoutVoucher(voucher) || !isLive(voucher) || !isEarned) return null;

  const settings = getVoucherFMCGMeta(voucher);
  if (!settings?.with_timer) return { ...voucher };
  const known = getPromotionTimer(voucher) ?? timers[promotion_id];
  if (known) return isRunning(known) ? { ...voucher, promoTimer: known } : null;
  if (!settings.timer_duration) return null;
  const promoTimer = generatePromoTimer(voucher);
  setPromotionTimers({ ...getPromotionTimers(), [promotion_id]: promoTimer });
  return { ...voucher, promoTimer };
};
