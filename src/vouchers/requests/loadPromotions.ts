import type { PromotionRecord } from '@/contract/records/voucher';
import { dispatch, read } from '@/core/state/store';
import { PROMOTIONS_GQL } from '@/goods/requests/productDocuments';
import { getCoupons } from '@/goods/rules/deals/coupons/couponStore';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';
import { dispatchVouchers } from './useAsyncDispatchVouchers';

export const GET_PROMOTIONS = `
  query getSuggestionBlock($params: [String]) {
    response: get_suggestion_block(components_to_include: $params) { promotions { ${PROMOTIONS_GQL} } }
  }
`;

const askForPromotions = async () => {
  const { response } = await runOperation<{ response?: { promotions?: readonly PromotionRecord[] | null } | null }>({
    query: GET_PROMOTIONS,
    variables: { params: ['promotions'] },
    location: 'GET_SUGGESTION_BLOCK',
  });
  return answered(response).promotions;
};

let latest: Promise<boolean> | undefined;

/**
 * Runs a request for the current promotions, and stores them together with the coupons. Returns `false` after a
 * failure. A late answer to an older request never replaces newer promotions.
 */
export const storePromotionsFrom = (
  ask: () => Promise<readonly PromotionRecord[] | null | undefined>,
): Promise<boolean> => {
  const own: Promise<boolean> = ask().then(
    (promotions) => {
      if (latest && latest !== own && read(vouchersSlice.selectors.isDoneFetching)) return latest;
      dispatchVouchers({ promotions: [...getCoupons(), ...(promotions ?? [])] });
      return true;
    },
    () => {
      // The request has already reported the failure.
      dispatch(updateVouchersState({ vouchersLoading: false }));
      return false;
    },
  );
  latest = own;
  return own;
};

/** Loads the promotions, and stores them together with the coupons that the app already has. */
export const loadPromotions = () => storePromotionsFrom(askForPromotions);

/** Loads the promotions again, and shows the owner that they are loading. */
export const reloadPromotions = () => {
  dispatch(updateVouchersState({ vouchersLoading: true }));
  return loadPromotions();
};
