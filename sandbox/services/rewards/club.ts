import { pagePaths } from '@/contract/paths/pages';
import { type Call, Refusal, type RestCall, type Service, signedInOnly } from '../../service';
import { inLanguage } from '../../settings';
import type { Product } from '../../world/catalog/products';
import { withPictures } from '../../world/catalog/withPictures';
import {
  type Coupon,
  clubOf,
  couponSetsOf,
  couponsOf,
  joinAsCustomer,
  leftForCustomer,
  leftForStore,
  lookUp,
  redeemCoupons,
} from '../../world/rewards/club';
import { promoBudgetLeft, redeemCode } from '../../world/rewards/promoCodes';
import { utcTime } from '../../world/time';
import { escaped, page } from '../pages';

interface OfCustomer {
  mobile_number: string;
}

const schema = `
  type PromoStatus { is_limit_reached: Boolean remaining_limit: Float }
  type ExternalPromoStatus { is_reached: Boolean remaining_limit: Float }
  type ClubCustomer { id: String }
  type ClubCoupon {
    id: String code: String name: String title: String subtitle: String suki_title: String suki_subtitle: String
    start_at: String end_at: String discount: Float rebate_amount: String max_to_reward: Int max_to_redeem: Int
    thumbnail: String type: String status: String category_id: String product_id: String product_type: String
    partner: String
  }
  type RedeemedCoupon { suki_id: String amount_earned: Float redeemed_at: String }
  enum CouponSetType { STORE }
  type CouponSet {
    id: String name: String type: CouponSetType coupons: [ClubCoupon] start_at: String end_at: String created_at: String
    updated_at: String
  }
  type ReferralCode {
    id: String referral_code: String status: String coupon_set_id: String store_id: String platform: String brand: String
    validity_period: Int start_at: String end_at: String created_at: String updated_at: String
  }
  type RedeemedPromoCode {
    promo_code: String amount_disbursed: Float code: String store_id: String status: String redeemed_at: String
    transaction_id: String payload: PromoCodePayload
  }
  extend type Query {
    is_mirabo_registered: Boolean
    get_store_promo_status: PromoStatus
    get_suki_promo_status(mobile_number: String!): PromoStatus
    get_store_external_promo_status: ExternalPromoStatus
    get_suki(mobile_number: String!): ClubCustomer
    list_coupons(suki_id: String!): [ClubCoupon]
    list_coupon_set(type: CouponSetType!): [CouponSet]
  }
  extend type Mutation {
    register_to_mirabo(store_id: String!, fmcg_cookie: String!): Boolean
    verify_suki_passcode(mobile_number: String!, passcode: String!): ClubCustomer
    redeem_coupon(mobile_number: String!, passcode: String!, coupon_ids: [ID!]!): RedeemedCoupon
    generate_referral_code(coupon_set_id: String!): ReferralCode
    redeem_external_voucher(promo_code: String!): RedeemedPromoCode
  }
`;

const limitOf = (left: number) => ({ is_limit_reached: left <= 0, remaining_limit: left });

const nameOf = ({ display_name, format, is_single }: Product) =>
  is_single ? display_name : `${display_name}, ${format}`;

const asCoupon = ({ world, origin }: Call, { id, product, pesos, endsAt }: Coupon) => {
  const { image, product_template_id } = withPictures(product, origin);
  const name = nameOf(product);
  const title = inLanguage(world, [`₱${pesos} off sa ${name}`, `₱${pesos} off ${name}`]);
  return {
    id,
    name,
    title,
    code: id,
    suki_title: title,
    thumbnail: image,
    discount: pesos,
    rebate_amount: `${pesos}`,
    status: 'ACTIVE',
    type: 'PRODUCT',
    product_id: product_template_id,
    product_type: 'PRODUCT',
    start_at: utcTime(world.startedAt),
    end_at: utcTime(endsAt),
    max_to_reward: 1,
    max_to_redeem: 1,
  };
};

/**
 * Makes an invitation for a customer. Its code holds the store's id and the id of the coupons that the customer gets.
 */
const invite = ({ coupon_set_id }: { coupon_set_id: string }, { world, store }: Call) => {
  const set = couponSetsOf(world).find(({ id }) => id === coupon_set_id);
  if (!set) throw new Refusal(['Wala na ang promo na ito.', 'These promos are gone.']);
  const referral_code = `${store.storeId}-${set.id}`;
  return { id: referral_code, referral_code, status: 'ACTIVE', coupon_set_id: set.id, store_id: store.storeId };
};

/** The page on which an invited customer joins the club. */
const invitation = ({ world, path: { code = '' }, body }: RestCall) => {
  const [storeId = '', set = ''] = code.split(/-(.*)/);
  const store = world.stores.find((one) => one.storeId === storeId);
  const { offers, coupons } = couponSetsOf(world).find(({ id }) => id === set) ?? {};
  if (!store || !offers || !coupons) {
    return page(
      world,
      ['Mga promo ng Mirabo', 'Mirabo promos'],
      ['Humingi ng link sa suking tindahan mo.', 'Ask your store for a link.'],
    );
  }
  const mobile = String(body.mobile ?? '').replace(/\D/g, '');
  if (/^09\d{9}$/.test(mobile)) {
    joinAsCustomer(world, mobile, offers);
    return page(
      world,
      ['Kasali ka na!', 'You’re in!'],
      [`Sabihin ang number mo sa ${escaped(store.name)}.`, `Tell ${escaped(store.name)} your number.`],
    );
  }
  const field = inLanguage(world, ['Mobile number mo', 'Your mobile number']);
  const button = inLanguage(world, ['Kunin ang mga promo', 'Get the promos']);
  return page(
    world,
    [`May promo ka sa ${escaped(store.name)}`, `Promos for you at ${escaped(store.name)}`],
    ...coupons.map(({ product, pesos }) => `₱${pesos} off ${escaped(nameOf(product))}`),
    `<form method="post"><label>${field}<input name="mobile" inputmode="tel" required pattern="09[0-9 ]{9,12}" placeholder="09171234567"></label><button>${button}</button></form>`,
  );
};

/** The club in which customers get promos at their store. */
export default {
  schema,
  pages: {
    [pagePaths.INVITE_SUKI_BASE_URL]: invitation,
    [`${pagePaths.INVITE_SUKI_BASE_URL}:code`]: invitation,
  },
  graphql: signedInOnly({
    is_mirabo_registered: (_: object, { world, store }: Call) => clubOf(world, store).hasJoined,
    register_to_mirabo: ({ store_id }: { store_id: string }, { world, store }: Call) => {
      if (store_id !== store.storeId) throw new Refusal(['Hindi mo ito tindahan.', 'This isn’t your store.']);
      clubOf(world, store).hasJoined = true;
      return true;
    },
    get_store_promo_status: (_: object, { world, store }: Call) => limitOf(leftForStore(world, store)),
    get_suki_promo_status: ({ mobile_number }: OfCustomer, { world, store }: Call) =>
      limitOf(leftForCustomer(world, store, mobile_number)),
    get_store_external_promo_status: (_: object, { world, store }: Call) => {
      const remaining_limit = promoBudgetLeft(world, store);
      return { is_reached: remaining_limit <= 0, remaining_limit };
    },
    get_suki: ({ mobile_number }: OfCustomer, { world, store }: Call) => lookUp(world, store, mobile_number) ?? null,
    verify_suki_passcode: ({ mobile_number }: OfCustomer, { world, store }: Call) =>
      lookUp(world, store, mobile_number) ?? null,
    list_coupons: ({ suki_id }: { suki_id: string }, call: Call) =>
      couponsOf(call.world, call.store, suki_id).map((coupon) => asCoupon(call, coupon)),
    redeem_coupon: ({ mobile_number, coupon_ids }: OfCustomer & { coupon_ids: string[] }, { world, store }: Call) =>
      redeemCoupons(world, store, mobile_number, coupon_ids),
    list_coupon_set: (_: object, call: Call) =>
      couponSetsOf(call.world).map(({ id, name, coupons }) => ({
        id,
        name: inLanguage(call.world, name),
        type: 'STORE',
        coupons: coupons.map((coupon) => asCoupon(call, coupon)),
      })),
    generate_referral_code: invite,
    redeem_external_voucher: ({ promo_code }: { promo_code: string }, { world, store }: Call) =>
      redeemCode(world, store, promo_code),
  }),
} satisfies Service;
