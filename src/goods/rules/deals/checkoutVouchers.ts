import { storageKeys } from '@/contract/names/storageKeys';
import type { PromoTimer, VoucherRecord } from '@/contract/records/voucher';
import { keyValueStore } from '@/core/keyValueStore';
import { toNumber } from '@/core/values/numbers';
import { isLive } from './isLive';
import { isTOCCheckoutVoucher } from './kinds';
import { getPromotionTimers } from './promotionTimers';

// Vouchers that reward an early checkout of one supplier's cart, some of them against the clock.

type Voucher = Partial<VoucherRecord>;
type Timers = Readonly<Partial<Record<string, PromoTimer>>>;

export const getVoucherFMCGMeta = (voucher?: Voucher | null) => voucher?.fmcg_meta ?? null;
const getPromotionTimer = ({ promoTimer }: Voucher) => promoTimer ?? null;

const setPromotionTimers = (timers: Timers | null) =>
  keyValueStore.set(storageKeys.TOC_CHECKOUT_TIMERS, JSON.stringify(timers ?? {}));

/** A countdown from now, of a length such as "1:30". What can't be read is over at once. */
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
  /** Less discounts, in pesos; 0 isn't held against the target. */
  total: number;
  /** Whole days. */
  age: number;
}

/**
 * The voucher as it is offered for a supplier's cart now, or null. The first time that a cart earns it, its countdown
 * starts; once that is over, the voucher is never offered again on this phone.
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
