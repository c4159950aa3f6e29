import { setTTIStartTime } from '@/analytics/timing';
import { setUserAttributes } from '@/analytics/userIdentity';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import { keyValueStore } from '@/core/keyValueStore';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { useShared } from '@/core/state/sharedContext';
import { dispatch, read } from '@/core/state/store';
import { isZentaroFMCG } from '@/goods/rules/merchants/merchantHelpers';
import { getPreferredMerchant } from '@/goods/rules/merchants/preferredMerchants';
import { activeMerchantSlice, updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext, type MerchantsAnswer, updateDataContext, useMerchantsStatus } from '@/goods/state/dataContext';
import { oneAtATime } from '@/services/requests/oneAtATime';
import { answered, recordFault } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { SignedOut } from '@/services/requests/runSignedIn';
import type { Loaded } from '@/services/requests/useLoad';
import { getEarliestDeliveryDates } from './earliestDeliveryDates';

export const GET_MERCHANTS_ECOMMERCE = `
  query getMerchantsEcommerce($jwt: String!) {
    merchants: get_merchants {
      id name substitute_name substitute_image code image description minimum_order earliest_delivery_day shipping_fee
      shipping_fee_always_on ranking enable_featured_list fulfillmentType: fulfillment_type banners { url link }
      credit_service_key user_link with_existing_order shipping_fee_name allowed_checkout_amount
    }
    ecom: get_links(jwt: $jwt) { id code name description image user_link is_default redirect_url }
  }
`;

const tellAnalytics = (merchants: readonly MerchantRecord[]) => {
  const others = merchants.filter(({ code }) => !isZentaroFMCG(code)).length;
  setUserAttributes({
    attributes: {
      enabled_merchants: merchants.map(({ id }) => id),
      non_FMCG_merchants_count: others,
      is_non_FMCG_merchant_Activated: others > 0,
    },
  });
};

const keep = (merchantData: MerchantsAnswer) => {
  const suppliers = answered(merchantData.merchants);
  const links = merchantData.ecom ?? [];
  const listed = links.filter(({ is_default }) => is_default);
  const merchants = [...suppliers, ...listed];
  keyValueStore.set(storageKeys.ECOM_MERCHANTS_COUNT, String(links.length - listed.length));
  setTTIStartTime({ key: storageKeys.TTI_START_MERCHANT_SELECTION_MERCHANTS });

  // The editions Nuro and Crumbo open the shop of one supplier at the start. If a supplier is active already, it stays
  // active.
  const preferred = (isNuro() || isCrumbo()) && getPreferredMerchant(merchants);
  if (preferred && !read(activeMerchantSlice.selectors.merchant).id) dispatch(updateActiveMerchant(preferred));
  updateDataContext({
    merchants,
    merchantData,
    merchantError: undefined,
    isMerchantsLoading: false,
    fetchingMerchants: false,
  });
  if (!merchants.length) return;
  tellAnalytics(merchants);
  getEarliestDeliveryDates(suppliers.filter(({ is_default }) => !is_default).map(({ id }) => id));
};

/** Loads the suppliers from whom the store can order. The result is true if they have loaded. */
export const getMerchants = oneAtATime(async () => {
  updateDataContext({ isMerchantsLoading: true });
  try {
    keep(
      await runOperation<MerchantsAnswer>({
        query: GET_MERCHANTS_ECOMMERCE,
        location: 'GET_MERCHANTS_ECOMMERCE',
        variables: { jwt: '' },
      }),
    );
    return true;
  } catch (merchantError) {
    recordFault(merchantError);
    if (!(merchantError instanceof SignedOut)) updateDataContext({ merchantError, isMerchantsLoading: false });
    return false;
  }
});

/** The suppliers, and whether they have loaded. */
export const useGetMerchants = (): Loaded<readonly MerchantRecord[]> => {
  const data = useShared(DataContext, ({ merchants }) => merchants);
  const isOut = useShared(DataContext, ({ isMerchantsLoading }) => isMerchantsLoading);
  const status = useMerchantsStatus();
  if (status === 'loaded') return { status, data, isReloading: isOut, reload: getMerchants };
  return { status, isReloading: false, reload: getMerchants };
};
