import { PromoType, RebateType, RuleType } from '@/contract/promotions';
import type { CouponCartItem, CouponEffect, CouponFilter } from '@/contract/records/coupon';
import type { PromotionRecord } from '@/contract/records/voucher';
import { eServiceTypes } from '@/contract/settings';
import { Refusal } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { isCoupon } from '../catalog/couponOffers';
import { promotionsOn } from '../catalog/prices';
import { linkTo } from '../catalog/tools/tool';
import { sum, toCentavo } from '../money';
import { isUsedUp } from '../orders/deals';
import { rulesOf } from '../payments/paymentProfiles';
import type { Store } from '../store';
import { day, utcTime } from '../time';
import { perStore, type World } from '../world';

interface ServiceCoupon {
  code: string;
  id: string;
  name: Words;
  kind: keyof typeof PromoType;
  /** How much the coupon takes off: a percentage, or pesos if `isAmount` is set. */
  value: number;
  isAmount?: boolean;
  atMost?: number;
  service: string;
  /** True if no store can use the coupon any more, because each has reached its limit. */
  isUsedUp?: true;
}

const { DB_TELCO, DB_BILLERS, DB_WALLETS } = eServiceTypes;

/** Coupons for load, bills and cash-in. */
const serviceCoupons: ServiceCoupon[] = [
  {
    code: 'LOAD10',
    id: '1f5a0b3e-8d26-4c79-b0e4-93a1d6f2c701',
    name: ['10% off sa load, hanggang ₱10', '10% off load, up to ₱10'],
    kind: 'DISCOUNT',
    value: 10,
    atMost: 10,
    service: DB_TELCO,
  },
  {
    code: 'LOADBALIK',
    id: '2c8e4d71-0b95-4fa3-a6d8-5e7f31b9c702',
    name: ['₱3 na balik sa load', '₱3 back on load'],
    kind: 'DYNAMIC_REBATE',
    value: 3,
    isAmount: true,
    service: DB_TELCO,
  },
  {
    code: 'LOADISANGBESES',
    id: '4a9d2f60-7e13-4b58-9c0f-18d6e5a7c703',
    name: ['₱5 off sa unang load', '₱5 off your first load'],
    kind: 'DISCOUNT',
    value: 5,
    isAmount: true,
    service: DB_TELCO,
    isUsedUp: true,
  },
  {
    code: 'BILLS10',
    id: '5d3b7c82-4f0a-4e96-8b17-c2e9a4d6c704',
    name: ['₱10 off sa bayad ng bill', '₱10 off a bill payment'],
    kind: 'DISCOUNT',
    value: 10,
    isAmount: true,
    service: DB_BILLERS,
  },
  {
    code: 'CASHIN1',
    id: '6e1c9a54-3d87-4250-9fe6-0b8a7d5fc705',
    name: ['1% na balik sa cash-in', '1% back on cash-in'],
    kind: 'DYNAMIC_REBATE',
    value: 1,
    service: DB_WALLETS,
  },
];

const linkOf: Readonly<Record<string, string>> = {
  [DB_TELCO]: linkTo('services-telco'),
  [DB_BILLERS]: linkTo('services-bill-payments'),
  [DB_WALLETS]: linkTo('services-wallet'),
};

const asCoupon = (promotion: PromotionRecord) => ({
  code: promotion.voucher_code,
  state: 'active',
  campaign: promotion.name,
  description: promotion.voucher_description,
  image: promotion.voucher_image,
  section: '',
  valid_until: promotion.display_end_time,
  reward_type: promotion.promo_type,
  flow: [promotion.flow].flat(),
  value: promotion.voucher_value,
  details: promotion.voucher_details,
  maximum_discount: promotion.max_discount,
  redirection_link: promotion.redirection_link,
  banner: promotion.voucher_banner_image,
  redemption_limit: promotion.per_store_limit,
  categories: [] as string[],
  rules: promotion.rules,
  rewards: JSON.stringify({ promo_value: promotion.rebate_value }),
  rebate_type: promotion.rebate_type,
  start_time: promotion.display_start_time,
  promotion_id: promotion.id,
  fmcg_meta: JSON.stringify(promotion.fmcg_meta ?? {}),
  voucher_code: promotion.voucher_code,
  created_at: promotion.created_at,
  updated_at: promotion.updated_at,
  payment_profile_id: promotion.payment_profile_id,
  provider_source_id: promotion.provider_source_id,
});

const forService = (world: World, { id, code, name, kind, value, isAmount, atMost = -1, service }: ServiceCoupon) => {
  const words = inLanguage(world, name);
  const times = { from: utcTime(world.startedAt - day), until: utcTime(world.startedAt + 30 * day) };
  const promotion: PromotionRecord = {
    id,
    name: words,
    promo_type: PromoType[kind],
    rebate_type: isAmount ? RebateType.ABSOLUTE : RebateType.PERCENTAGE,
    rebate_value: value,
    max_discount: atMost,
    display_start_time: times.from,
    display_end_time: times.until,
    created_at: times.from,
    updated_at: times.from,
    voucher_code: code,
    voucher_value: `${isAmount ? `₱${value}` : `${value}%`} ${inLanguage(world, kind === 'DISCOUNT' ? ['off', 'off'] : ['balik', 'back'])}`,
    voucher_description: words,
    voucher_details: inLanguage(world, ['Isang beses sa bawat bayad.', 'Once for each payment.']),
    voucher_image: '',
    voucher_banner_image: '',
    per_store_limit: 3,
    flow: 'eserv',
    redirection_link: linkOf[service],
    rules: '[]',
  };
  // The app asks for coupons either by the service's name ("telco") or by the provider's category ("TELCO"), so the
  // coupon has both.
  return { ...asCoupon(promotion), categories: [service, service.toUpperCase()] };
};

/** Coupons for a quick checkout are only for gold stores. */
const isFor = (store: Store, promotion: PromotionRecord) =>
  rulesOf(promotion)[0]?.rule_type !== RuleType.TOTAL_ORDER_CART_CHECKOUT || store.tier === 'GOLD';

const meets = (wanted: readonly string[] | undefined, values: readonly unknown[]) =>
  !wanted?.length || values.some((value) => wanted.includes(String(value)));

/**
 * The coupons that the app offers to a store. A coupon for a service stays in the list even if it is used up, because
 * the real services refuse it only after the owner has chosen it.
 */
export const couponsFor = (world: World, store: Store, { flow, categories }: CouponFilter) => {
  const ofOrders = promotionsOn(world, store)
    .filter((one) => isCoupon(one) && isFor(store, one) && !isUsedUp(world, store, one))
    .map(asCoupon);
  return [...ofOrders, ...serviceCoupons.map((coupon) => forService(world, coupon))].filter(
    (coupon) => meets(flow, coupon.flow) && meets(categories, coupon.categories),
  );
};

interface CouponSession {
  id: string;
  codes: readonly string[];
  /** `discount` is how many pesos the purchase costs less. `rebate` is how many pesos the store gets back in coins. */
  discount: number;
  rebate: number;
  isUsed?: boolean;
}

const sessionsOf = perStore((): CouponSession[] => []);

const effectOf = ({ kind, value, isAmount, atMost }: ServiceCoupon, amount: number): CouponEffect => {
  const full = isAmount ? value : toCentavo((amount * value) / 100);
  const worth = Math.min(amount, atMost ?? full, full);
  const isDiscount = kind === PromoType.DISCOUNT;
  return {
    effect: isDiscount ? 'setDiscount' : 'setRebate',
    discount: isDiscount ? worth : null,
    rebate: isDiscount ? null : worth,
    acceptCoupon: true,
    reward_type: PromoType[kind],
  };
};

interface Purchase {
  session_id?: string | null;
  coupon_codes: readonly string[];
  cart_items?: readonly CouponCartItem[] | null;
}

/**
 * Calculates what coupons take off a purchase. Saves the result as a session. The app sends the id of this session with
 * the payment.
 */
export const applyCoupons = (world: World, store: Store, { session_id, coupon_codes, cart_items }: Purchase) => {
  const sessions = sessionsOf(world, store);
  const known = sessions.find(({ id }) => id === session_id);
  if (session_id && !known) {
    throw new Refusal(['Tapos na ang promo na ito. Subukan ulit.', 'This promo has ended. Please try again.']);
  }
  const effects = coupon_codes.map((code): CouponEffect => {
    const coupon = serviceCoupons.find((one) => one.code === code);
    const amount = (cart_items ?? [])
      .filter(({ category }) => category === coupon?.service)
      .reduce((total, { price, quantity }) => total + price * quantity, 0);
    if (coupon && !coupon.isUsedUp && amount > 0) return effectOf(coupon, amount);
    const rejectCouponReason = coupon?.isUsedUp ? 'CouponLimitReached' : 'CouponNotFound';
    return { effect: 'rejectCoupon', discount: 0, rebate: 0, rejectCoupon: true, rejectCouponReason };
  });
  const discount = sum(effects.map((one) => Number(one.discount ?? 0)));
  const rebate = sum(effects.map((one) => Number(one.rebate ?? 0)));
  const session = { id: known?.id ?? world.newId('coupon-session-'), codes: coupon_codes, discount, rebate };
  if (known) Object.assign(known, session);
  else sessions.push(session);
  return { session_id: session.id, coupons_effects: effects, error: null };
};

/**
 * The discount and the coins that `applyCoupons` has saved under this id. Undefined if a purchase has already used
 * them.
 */
export const couponInUse = (world: World, store: Store, id: unknown, code: unknown) => {
  const session = sessionsOf(world, store).find((one) => one.id === id && !one.isUsed);
  if (!session?.codes.includes(String(code))) return undefined;
  return {
    discount: session.discount,
    rebate: session.rebate,
    take: () => {
      session.isUsed = true;
    },
  };
};

/** A purchase has failed, so its coupon can be used again. */
export const returnCoupon = (world: World, store: Store, id: string | undefined) => {
  const session = sessionsOf(world, store).find((one) => one.id === id);
  if (session) session.isUsed = false;
};
