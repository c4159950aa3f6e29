import { useSelector } from 'react-redux';
import type { CreditLimit, CreditService, CreditServiceOption } from '@/contract/records/credit';
import { stateSlice } from '@/core/state/stateSlice';

interface CreditServicesState {
  creditServices: readonly CreditService[];
  fetchingLimits: boolean;
  /** True after the service has sent the store's credit lines, even if the store has none. */
  areLinesKnown: boolean;
}

const initialState: CreditServicesState = { creditServices: [], fetchingLimits: false, areLinesKnown: false };

const OVERALL = 'OVERALL';

/**
 * Joins the store's credit options with their limits. The overall limit comes first. An option with two limits is
 * listed twice.
 */
export const joinCreditServices = <O extends { readonly id?: number }>(
  options: readonly O[],
  limits: readonly CreditLimit[],
  belongs: (option: O, limit: CreditLimit) => boolean = () => true,
): CreditService[] => [
  ...limits
    .filter(({ type }) => type === OVERALL)
    .slice(0, 1)
    .map((overall) => ({ ...overall })),
  ...options.flatMap((option) =>
    limits
      .filter(
        (limit) => option.id !== undefined && String(limit.type_id) === String(option.id) && belongs(option, limit),
      )
      .map(({ type, type_id, max_limit, available_limit, is_enabled, total_balance }) => ({
        ...option,
        type,
        type_id,
        max_limit,
        available_limit,
        is_enabled,
        total_balance: total_balance ? String(total_balance) : '',
      })),
  ),
];

export const creditServicesSlice = stateSlice('creditServicesReducer', initialState, (merge) => ({
  addCreditServices: merge,
  updateFetchingState: merge,
  updateCreditLimit: (state, { creditLimits }: { creditLimits: readonly CreditLimit[] }) => ({
    ...state,
    creditServices: joinCreditServices(state.creditServices, creditLimits, (entry, limit) => entry.type === limit.type),
    fetchingLimits: false,
  }),
  updateUnifiedDataCreditServices: (
    _,
    payload: { creditServices: readonly CreditServiceOption[]; creditLimits: readonly CreditLimit[] },
  ) => ({
    creditServices: joinCreditServices(payload.creditServices, payload.creditLimits),
    fetchingLimits: false,
    areLinesKnown: true,
  }),
}));

export const { addCreditServices, updateFetchingState, updateCreditLimit, updateUnifiedDataCreditServices } =
  creditServicesSlice.actions;

export const useCreditServicesSelector = () => useSelector(creditServicesSlice.selectors.all);
