import type { PromotionRecord } from '@/contract/records/voucher';
import { dispatch } from '@/core/state/store';
import { PROMOTIONS_GQL } from '@/goods/requests/productDocuments';
import { getCoupons } from '@/goods/rules/deals/coupons/couponStore';
import { updateVouchersState } from '@/goods/state/vouchersSlice';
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
 * Takes over what a question says is on promotion now, beside the coupons, and tells whether it could be had. Else what
 * is known goes on. Only the latest question counts: an earlier one may still hold a deal that has been used since.
 */
export const takePromotions = (ask: () => Promise<readonly PromotionRecord[] | null | undefined>): Promise<boolean> => {
  const own: Promise<boolean> = ask().then(
    (promotions) => {
      if (latest && latest !== own) return latest;
      dispatchVouchers({ promotions: [...getCoupons(), ...(promotions ?? [])] });
      return true;
    },
    () => {
      // The request has reported it.
      dispatch(updateVouchersState({ vouchersLoading: false }));
      return false;
    },
  );
  latest = own;
  return own;
};

/** Asks for the promotions alone. */
export const loadPromotions = () => takePromotions(askForPromotions);

/** The same for an owner who sees that they are loaded. */
export const reloadPromotions = () => {
  dispatch(updateVouchersState({ vouchersLoading: true }));
  return loadPromotions();
};
