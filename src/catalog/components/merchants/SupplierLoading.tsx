import type { ReactNode } from 'react';
import { getMerchants } from '@/catalog/requests/atStart';
import type { Slots } from '@/core/feature';
import { useShared } from '@/core/state/sharedContext';
import { DataContext } from '@/goods/state/dataContext';

/** Gives shared components a way to load the suppliers again. */
export const SupplierLoading = ({ children }: Slots['SupplierLoading']): ReactNode =>
  children({ isLoading: useShared(DataContext, ({ isMerchantsLoading }) => isMerchantsLoading), load: getMerchants });
