import { useEffect } from 'react';
import { useShared } from '@/core/state/sharedContext';
import { dispatch } from '@/core/state/store';
import { getUsualMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';

/**
 * If `merchantId` is empty, this makes the shop of the app's maker the active supplier. If the store can't order there,
 * another supplier becomes active.
 */
export const useActivateZTFMCG = (merchantId = '') => {
  const usual = useShared(DataContext, ({ merchants }) => getUsualMerchant(merchants));
  useEffect(() => {
    if (!merchantId && usual) dispatch(updateActiveMerchant(usual));
  }, [merchantId, usual]);
};
