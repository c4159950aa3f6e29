import { useEffect } from 'react';
import { useShared } from '@/core/state/sharedContext';
import { dispatch } from '@/core/state/store';
import { getZentaroMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';

/**
 * If the owner hasn't chosen a supplier, the app's maker becomes the active one. If the store can't order from the
 * app's maker, the first supplier that sells in the app becomes active.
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
