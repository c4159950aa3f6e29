import type { CouponFilter } from '@/contract/records/coupon';
import { readRecordText } from '../../jsonText';
import { type Call, type Service, signedInOnly } from '../../service';
import { applyCoupons, couponsFor } from '../../world/rewards/coupons';

const schema = `
  type Coupons { coupons: [Coupon] }
  type Coupon {
    code: String state: String campaign: String description: String image: String section: String valid_until: String
    reward_type: String flow: [String] value: String details: String maximum_discount: Float redirection_link: String
    banner: String redemption_limit: Int categories: [String] "JSON text" rules: String "JSON text" rewards: String
    rebate_type: String start_time: String promotion_id: String "JSON text" fmcg_meta: String voucher_code: String
    created_at: String updated_at: String payment_profile_id: String provider_source_id: String
  }
  input CartItemAttributes { TelcoProvider: String TelcoPlanType: String }
  input CartItem {
    name: String sku: String quantity: Int price: Float category: String attributes: CartItemAttributes
  }
  type CouponEffect {
    effect: String discount: Float acceptCoupon: Boolean rejectCoupon: Boolean rejectCouponReason: String rebate: Float
    reward_type: String
  }
  type AppliedCoupons { session_id: String coupons_effects: [CouponEffect] error: String }
  extend type Query { list_adapter_coupons("JSON text" filters: String): Coupons }
  extend type Mutation {
    apply_adapter_coupon(coupon_codes: [String]!, cart_items: [CartItem], session_id: String): AppliedCoupons
  }
`;

export default {
  schema,
  graphql: signedInOnly({
    list_adapter_coupons: ({ filters }: { filters?: string }, { world, store, origin }: Call) => ({
      coupons: couponsFor(world, store, readRecordText(filters || '{}') as CouponFilter).map((coupon) => ({
        ...coupon,
        image: coupon.image && `${origin}${coupon.image}`,
        banner: coupon.banner && `${origin}${coupon.banner}`,
      })),
    }),
    apply_adapter_coupon: (purchase: Parameters<typeof applyCoupons>[2], { world, store }: Call) =>
      applyCoupons(world, store, purchase),
  }),
} satisfies Service;
