import { useSelector } from 'react-redux';
import { bindActionCreators } from 'redux';
import { stateSlice } from '@/core/stateSlice';
import { dispatch } from '@/core/store';

const initialState = {
  showCartFlashMessage: false,
  showCartFlashMessageTitle: '',
  showCartFlashMessageDescription: true,
  /** The promotion of the checkout voucher chosen for the cart; '' when there is none. */
  selectedTOCVoucherId: '',
};

export const checkoutSlice = stateSlice('checkout', initialState, () => ({
  setShowCartFlashMessage: (state, showCartFlashMessage: boolean) => ({ ...state, showCartFlashMessage }),
  setShowCartFlashMessageTitle: (state, showCartFlashMessageTitle: string) => ({ ...state, showCartFlashMessageTitle }),
  setShowCartFlashMessageDescription: (state, showCartFlashMessageDescription: boolean) => ({
    ...state,
    showCartFlashMessageDescription,
  }),
  setSelectedTOCId: (state, selectedTOCVoucherId: string) => ({ ...state, selectedTOCVoucherId }),
}));

export const {
  setShowCartFlashMessage,
  setShowCartFlashMessageTitle,
  setShowCartFlashMessageDescription,
  setSelectedTOCId,
} = checkoutSlice.actions;

const actions = bindActionCreators({ ...checkoutSlice.actions }, dispatch);

/** The state, and what changes it at once. */
export const useCheckoutReducer = () => ({ state: useSelector(checkoutSlice.selectors.all), actions });
