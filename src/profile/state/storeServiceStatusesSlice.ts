import type { StoreServiceStatuses } from '@/contract/records/profile';
import { stateSlice } from '@/core/state/stateSlice';

interface StoreServiceStatusesState {
  storeServiceStatuses: StoreServiceStatuses;
  qrphCount: number | undefined;
  ledraLimits: readonly unknown[] | undefined;
}

const initialState: StoreServiceStatusesState = {
  storeServiceStatuses: {
    QRPH: 'INACTIVE',
    TELCO: 'INACTIVE',
    LEDRA: 'INACTIVE',
    WALLETS: 'INACTIVE',
    FMCG: 'ACTIVE',
    ESERV: 'INACTIVE',
    ORDERS: 'INACTIVE',
  },
  qrphCount: 0,
  ledraLimits: [],
};

export const storeServiceStatusesSlice = stateSlice('storeServiceStatusesReducer', initialState, (merge) => ({
  updateStoreServiceStatuses: merge,
  updateQrphAndLedraMimits: (
    state,
    { qrphCount, ledraLimits }: Partial<Pick<StoreServiceStatusesState, 'qrphCount' | 'ledraLimits'>>,
  ) => ({ ...state, qrphCount, ledraLimits }),
}));

export const { updateStoreServiceStatuses, updateQrphAndLedraMimits } = storeServiceStatusesSlice.actions;
