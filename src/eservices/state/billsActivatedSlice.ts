import { stateSlice } from '@/core/state/stateSlice';
import { texts } from '@/eservices/texts';

interface BillsActivatedState {
  /** What the services header says about store credit. */
  activationStatusMessage: string;
  showBillsInServicesHeader: boolean | undefined;
}

const initialState: BillsActivatedState = {
  activationStatusMessage: texts.LEDRA_IF_BILLS_NOT_ACTIVATED,
  showBillsInServicesHeader: undefined,
};

export const billsActivatedSlice = stateSlice('billsActivatedReducer', initialState, (merge) => ({
  billPaymentActivated: merge,
}));

export const { billPaymentActivated } = billsActivatedSlice.actions;
