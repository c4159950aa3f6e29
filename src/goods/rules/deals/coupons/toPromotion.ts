import { listCouponParams } from '@/contract/promotions';
import type { CouponRecord } from '@/contract/records/coupon';
import type { CheckoutPromoSettings, PromotionRecord, VoucherRecord } from '@/contract/records/voucher';
import { dateFormats } from '@/core/values/dateFormats';
import { formatUtcDate } from '@/core/values/dates';
import { isEmpty } from '@/core/values/isEmpty';
import { parseJSONObjectString } from '@/core/values/json';
import { unifyForm } from '@/core/values/unifyForms';
import { log } from '@/platform/vendors/crashReports';

const { outbound_payments, fmcg } = listCouponParams;

const toTime = (time?: string) => formatUtcDate(time, dateFormats.yyyyMmDdHhMmSs);

const worthOf = ({ rewards }: CouponRecord) => parseJSONObjectString<{ promo_value: number }>(rewards).promo_value || 0;

/** Gives a coupon the fields of a promotion, so that the app can treat both in the same way. */
const convert = (coupon: CouponRecord & { state: string }): PromotionRecord => {
  const settings = parseJSONObjectString<CheckoutPromoSettings>(coupon.fmcg_meta, unifyForm);
  return {
    id: coupon.promotion_id ?? '',
    voucher_code: coupon.voucher_code,
    voucher_image: coupon.image,
    display_start_time: coupon.start_time,
    price_start_time: coupon.start_time,
    display_end_time: coupon.validUntil,
    price_end_time: coupon.validUntil,
    voucher_value: coupon.value,
    voucher_description: coupon.description,
    description: coupon.description,
    voucher_details: coupon.details,
    per_store_limit: coupon.redemptionLimit ?? '',
    name: coupon.campaign,
    voucher_banner_image: coupon.banner,
    status: coupon.state.toUpperCase(),
    is_deleted: '0',
    created_by: '',
    created_at: toTime(coupon.created_at),
    updated_at: toTime(coupon.updated_at),
    promo_type: coupon.rewardType,
    rebate_type: coupon.rebate_type,
    rebate_value: worthOf(coupon),
    max_discount: coupon.maximumDiscount ?? undefined,
    rules: coupon.rules || '[]',
    redirection_link: coupon.redirectionLink || '',
    rewards: '{}',
    fmcg_meta: isEmpty(settings) ? null : settings,
    modelType: 'adapterCoupon',
    provider_source_id: coupon.provider_source_id,
    payment_profile_id: coupon.payment_profile_id,
    flow: coupon.flow?.includes(outbound_payments) ? outbound_payments : fmcg,
    adapter_coupon_code: coupon.code,
  };
};

/** Turns a coupon into a promotion. A coupon without a state may have ended, so the result is null. */
export const resolveAdapterCouponToOrderingPromotion = (coupon: CouponRecord): PromotionRecord | null => {
  const { state } = coupon;
  if (state) return convert({ ...coupon, state });
  log(`The coupon ${coupon.code} has no state`);
  return null;
};

export const bulkResolveAdapterCouponToOrderingPromotion = (coupons?: readonly CouponRecord[] | null) =>
  (coupons ?? []).map(resolveAdapterCouponToOrderingPromotion).filter((promotion) => promotion !== null);

/** A coupon for an e-service, in the form that voucher cards need. */
export const translateTalonOneCouponToLumoVoucher = ({
  fmcg_meta: _,
  ...coupon
}: CouponRecord): VoucherRecord & Omit<CouponRecord, 'fmcg_meta'> => ({
  ...coupon,
  voucher_code: coupon.campaign ?? '',
  name: coupon.campaign ?? '',
  voucher_image: coupon.image ?? '',
  display_end_time: coupon.validUntil ?? '',
  voucher_value: coupon.value ?? '',
  voucher_description: coupon.description ?? '',
  voucher_details: coupon.details ?? '',
  per_store_limit: coupon.redemptionLimit ?? 1,
  id: coupon.code ?? '',
  promotion_id: coupon.code ?? '',
  voucher_banner_image: coupon.banner,
  promo_type: coupon.rewardType,
  rebate_value: worthOf(coupon),
  target_value: 0,
  redirection_link: coupon.redirectionLink,
  is_talon_one_coupon: true,
});
