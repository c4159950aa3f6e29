import { stateSlice } from '@/core/state/stateSlice';

/**
 * The state of the store's credit, for the account, pay and credit screens. The numbers are undefined until the server
 * has sent them.
 */
interface AccountScreenOptionsState {
  verifyAccount: boolean;
  is_kyc_done: number | undefined;
  max_credit_limit: number | undefined;
  unpaid_credit_info_balance: number | undefined;
}

const initialState: AccountScreenOptionsState = {
  verifyAccount: true,
  is_kyc_done: undefined,
  max_credit_limit: undefined,
  unpaid_credit_info_balance: undefined,
};

export const accountScreenOptionsSlice = stateSlice('accountScreenOptionsReducer', initialState, (merge) => ({
  updateAccountOptions: merge,
  updateUnifiedData: (state, payload?: { accountScreenOptions?: Partial<AccountScreenOptionsState> }) =>
    merge(state, payload?.accountScreenOptions),
}));

export const { updateAccountOptions, updateUnifiedData } = accountScreenOptionsSlice.actions;
