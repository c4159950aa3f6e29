import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import type { CartProductEntry } from '@/contract/records/cart';
import { dispatch, read } from '@/core/state/store';
import { productQuantitySlice, updatePopUp } from '@/goods/state/productQuantitySlice';

export const hidePopUp = () => {
  if (read(productQuantitySlice.selectors.showPopUp)) dispatch(updatePopUp({ showPopUp: false, popUpDetails: [] }));
};

/** Hides the pop-up about added products after four seconds, or when another screen opens. */
export const useCartPopUpTimer = (popUpDetails: readonly CartProductEntry[]) => {
  useEffect(() => {
    if (!popUpDetails.length) return;
    const timer = setTimeout(hidePopUp, 4000);
    return () => clearTimeout(timer);
  }, [popUpDetails]);

  const currentScreen = useSelector(screensHistorySlice.selectors.currentScreen);
  useEffect(() => hidePopUp, [currentScreen]);
};
