import { stateSlice } from '@/core/state/stateSlice';

/** True for each message that the next screen of the customer book has to show. */
const initialState = {
  showSukiAddedToast: false,
  showAddTransactionToast: false,
  showEditTransactionToast: false,
  showDeniedPermissionToast: false,
};

export const sukiToastSlice = stateSlice('suki', initialState, () => ({
  setShowSukiAddedToast: (state, showSukiAddedToast: boolean) => ({ ...state, showSukiAddedToast }),
  setShowAddTransactionToast: (state, showAddTransactionToast: boolean) => ({ ...state, showAddTransactionToast }),
  setShowEditTransactionToast: (state, showEditTransactionToast: boolean) => ({ ...state, showEditTransactionToast }),
  setShowDeniedPermissionToast: (state, showDeniedPermissionToast: boolean) => ({
    ...state,
    showDeniedPermissionToast,
  }),
}));

export const {
  setShowSukiAddedToast,
  setShowAddTransactionToast,
  setShowEditTransactionToast,
  setShowDeniedPermissionToast,
} = sukiToastSlice.actions;
