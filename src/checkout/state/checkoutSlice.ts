import { useSelector } from 'react-redux';
import { bindActionCreators } from 'redux';
import { stateSlice } from '@/core/state/stateSlice';
import { dispatch } from '@/core/state/store';

const initialState = {
  showCartFlashMessage: false,
  showCartFlashMessageTitle: '',
  showCartFlashMessageDescription: true,
  /** The deal that the owner chose: its id, '-1' for no deal, or '' if nothing is chosen yet. */
  selectedTOCVoucherId: '',
  /** The id of the supplier whose order gets the deal in `selectedTOCVoucherId`. */
  selectedTOCMerchantId: '',
};

export const checkoutSlice = stateSlice('checkout', initialState, () => ({
  setShowCartFlashMessage: (state, showCartFlashMessage: boolean) => ({ ...state, showCartFlashMessage }),
  setShowCartFlashMessageTitle: (state, showCartFlashMessageTitle: string) => ({ ...state, showCartFlashMessageTitle }),
  setShowCartFlashMessageDescription: (state, showCartFlashMessageDescription: boolean) => ({
    ...state,
    showCartFlashMessageDescription,
  }),
  setSelectedTOCId: (state, selectedTOCVoucherId: string) => ({ ...state, selectedTOCVoucherId }),
  setSelectedTOCMerchantId: (state, selectedTOCMerchantId: string) => ({ ...state, selectedTOCMerchantId }),
}));

export const {
  setShowCartFlashMessage,
  setShowCartFlashMessageTitle,
  setShowCartFlashMessageDescription,
  setSelectedTOCId,
  setSelectedTOCMerchantId,
} = checkoutSlice.actions;

/** The deal that the owner chose or declined for this supplier's order. */
export const dealChosenFor = (merchantId: string) => (state: object) => {
  const { selectedTOCMerchantId, selectedTOCVoucherId } = checkoutSlice.selectors.all(state);
  return selectedTOCMerchantId === merchantId ? selectedTOCVoucherId : '';
};

const actions = bindActionCreators({ ...checkoutSlice.actions }, dispatch);

/** The state of the checkout, and functions that change it. The caller doesn't have to call `dispatch`. */
export const useCheckoutReducer = () => ({ state: useSelector(checkoutSlice.selectors.all), actions });
