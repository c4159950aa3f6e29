import { useSelector } from 'react-redux';
import type { AmountInfo, PaymentInProgress } from '@/contract/records/payment';
import { keepWhileCovered } from '@/core/coveredScreens';
import { useScreenKey } from '@/core/screenFocus';
import { stateSlice } from '@/core/state/stateSlice';
import { dispatch, read } from '@/core/state/store';

/** The purchase being paid right now. Each way of paying writes the fields that it needs. */
const initialState = { selectedMerchantData: {} as PaymentInProgress };

const change = (state: typeof initialState, fields: PaymentInProgress) => ({
  selectedMerchantData: { ...state.selectedMerchantData, ...fields },
});

export const paymentDetailsSlice = stateSlice('paymentDetailsReducer', initialState, () => ({
  /** Starts a new purchase. All data of the earlier purchase is removed, so that it isn't sent again. */
  startPurchase: (_, selectedMerchantData: PaymentInProgress) => ({ selectedMerchantData }),
  /** Adds fields to the purchase or replaces them. An empty object clears the purchase. */
  setSelectedMerchantData: (state, { selectedMerchantData: fields }: { selectedMerchantData?: PaymentInProgress }) =>
    fields && Object.keys(fields).length > 0 ? change(state, fields) : initialState,
  updateAmountInfo: (state, fields: AmountInfo) =>
    change(state, { amountInfo: { ...state.selectedMerchantData.amountInfo, ...fields } }),
  removePaymentOption: (state) => change(state, { selectedPayment: {} }),
  updateBankFetchingFlag: (state, fields: { fetchLinkedAccounts: boolean }) =>
    change(state, { selectedMerchant: { ...state.selectedMerchantData.selectedMerchant, ...fields } }),
}));

export const { startPurchase, setSelectedMerchantData, updateAmountInfo, removePaymentOption, updateBankFetchingFlag } =
  paymentDetailsSlice.actions;

const purchaseOf = paymentDetailsSlice.selectors.selectedMerchantData;

// The current purchase, for code outside of components
export const currentPurchase = () => read(purchaseOf);
/** Adds these fields to the purchase or replaces them. */
export const changePurchase = (fields: PaymentInProgress) =>
  dispatch(setSelectedMerchantData({ selectedMerchantData: fields }));
export const clearPurchase = () => dispatch(setSelectedMerchantData({ selectedMerchantData: {} }));

/**
 * Keeps an unfinished purchase if a link opens another screen, because the owner may begin another purchase there. When
 * the owner goes back, the unfinished purchase becomes the current one again.
 */
const purchaseUnderLink = keepWhileCovered(currentPurchase, (purchase) => {
  if (currentPurchase() !== purchase) dispatch(startPurchase(purchase));
});
/** The unfinished purchases that the owner left because a link opened another screen. The owner can still pay them. */
export const coveredPurchases = purchaseUnderLink.all;

/** Returns the current purchase. If a link opens a new screen, the earlier screens still get their own purchase. */
export const usePaymentDetailsSelector = () => {
  const screen = useScreenKey();
  return { selectedMerchantData: useSelector((state: object) => purchaseUnderLink.at(screen) ?? purchaseOf(state)) };
};
