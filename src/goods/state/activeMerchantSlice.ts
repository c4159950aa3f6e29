import type { MerchantRecord } from '@/contract/records/merchant';
import { stateSlice } from '@/core/state/stateSlice';

/** The supplier whose shop the owner is in. `is_first_time` is "YES" for the first supplier since the app started. */
type ActiveMerchant = MerchantRecord & { is_first_time?: 'YES' | 'NO' };

export const activeMerchantSlice = stateSlice('activeMerchant', { merchant: { id: '' } as ActiveMerchant }, () => ({
  updateActiveMerchant: (state, merchant: MerchantRecord) => ({
    merchant: { ...merchant, is_first_time: state.merchant.id ? ('NO' as const) : ('YES' as const) },
  }),
}));

export const { updateActiveMerchant } = activeMerchantSlice.actions;
