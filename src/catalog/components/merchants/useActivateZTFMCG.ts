import { useEffect } from 'react';
import { useShared } from '@/core/state/sharedContext';
import { dispatch } from '@/core/state/store';
import { getZentaroMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';

/**
 * Makes a supplier active if the owner hasn't chosen one. This is the app's maker. If the store can't order there, it
 * is the first supplier that sells in the app.
 */
export const useActivateZTFMCG = (merchantId = '') => {
  const usual = useShared(
    DataContext,
    ({ merchants }) => getZentaroMerchant(merchants) ?? merchants.find(({ is_default }) => !is_default),
  );
  useEffect(() => {
    if (!merchantId && usual) dispatch(updateActiveMerchant(usual));
  }, [merchantId, usual]);
};
