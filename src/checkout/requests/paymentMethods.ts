import { isDefaultProfile } from '@/checkout/rules/payment/paymentPromos';
import { restPaths } from '@/contract/paths/restPaths';
import type { CouponRecord } from '@/contract/records/coupon';
import type { PaymentProfile, ProviderSource } from '@/contract/records/payment';
import { envConfig } from '@/core/settings/envConfig';
import { toNumber } from '@/core/values/numbers';
import { useTerms } from '@/services/payments/useTerms';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { GET_MINI_COUPONLIST, GET_PAYMENT_METHODS } from './paymentMethodDocuments';

/** Loads the coupons that can be used now, each with only its code and its promotion id. */
const getMinifyAdapters = async (filters = ''): Promise<readonly CouponRecord[]> => {
  const { list_adapter_coupons } = await runOperation<{
    list_adapter_coupons?: { coupons?: readonly CouponRecord[] | null } | null;
  }>({ query: GET_MINI_COUPONLIST, location: 'GET_MINI_COUPONLIST', variables: { filters } });
  return list_adapter_coupons?.coupons ?? [];
};

const getList = async <Item>(baseURL: APIRequest['baseURL'], path: string, params?: object) =>
  (await sendSignedIn<readonly Item[] | null>({ baseURL, path, params })).data;

/** The ids of payment profiles are sent as numbers, unlike all others. */
const withNumericIds = (profile: PaymentProfile) => ({
  ...profile,
  id: toNumber(profile.id ?? profile.merchant_payment_profile_id),
  provider_source_id: toNumber(profile.provider_source_id),
});

/** Removes the payment profiles whose promotion has ended. */
const withoutEndedPromotions = (profiles: readonly PaymentProfile[], coupons: readonly CouponRecord[]) => {
  const live = new Set(coupons.map(({ promotion_id }) => String(promotion_id)));
  return profiles.filter((profile) => isDefaultProfile(profile) || live.has(String(profile.promo_id)));
};

interface StockOrder {
  merchantID: string;
  amount: number;
}

export const getPaymentMethods = async (variables: StockOrder): Promise<PaymentProfile[]> => {
  const [{ response }, sources, coupons] = await Promise.all([
    runOperation<{ response?: readonly PaymentProfile[] | null }>({
      query: GET_PAYMENT_METHODS,
      location: 'GET_PAYMENT_OPTIONS_PROFILE',
      variables,
    }),
    getList<ProviderSource>(envConfig.PAYMENTS_API_BASE_URL, restPaths.TOKARA_WALLET.GET_PAYMENT_OPTIONS),
    getMinifyAdapters(),
  ]);
  const profiles = answered(response)
    .map(withNumericIds)
    .flatMap((profile) => {
      const providerSource = answered(sources).find(({ id }) => toNumber(id) === profile.provider_source_id);
      return providerSource ? [{ ...profile, providerSource }] : [];
    });
  return withoutEndedPromotions(profiles, coupons);
};

/** The payment service's rules for each way to pay an order from a supplier. */
export const useGetPaymentMethods = (order: StockOrder | false) =>
  useTerms(async () => (order ? getPaymentMethods(order) : []), order && JSON.stringify(order));

interface OutboundPayment {
  /** The id of the supplier. */
  entity_id?: string | number;
  qr_type?: string;
  amount: number;
}

/** Loads the payment service's rules for each way to pay a supplier by QR code. */
export const useGetOutboundPaymentMethods = (payment: OutboundPayment | false) =>
  useTerms(async () => {
    const path = restPaths.OUTBOUND.GET_OUTBOUND_PAYMENT_METHODS;
    const [profiles, coupons] = await Promise.all([
      getList<PaymentProfile>(envConfig.OUTBOUND_PAY_API_BASE_URL, path, payment || undefined),
      getMinifyAdapters(),
    ]);
    return withoutEndedPromotions((profiles ?? []).map(withNumericIds), coupons);
  }, payment && JSON.stringify(payment));
