import type { ReactNode } from 'react';
import { getMerchants } from '@/catalog/requests/atStart';
import type { Slots } from '@/core/feature';
import { useShared } from '@/core/state/sharedContext';
import { DataContext } from '@/goods/state/dataContext';

/**
 * Lets the dialog about a missing connection load the suppliers again. That dialog is in `src/ui`, which can't import
 * features.
 */
export const SupplierLoading = ({ children }: Slots['SupplierLoading']): ReactNode =>
  children({ isLoading: useShared(DataContext, ({ isMerchantsLoading }) => isMerchantsLoading), load: getMerchants });
