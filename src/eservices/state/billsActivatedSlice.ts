import { stateSlice } from '@/core/state/stateSlice';
import { texts } from '@/eservices/texts';

interface BillsActivatedState {
  /** The text about store credit in the header of the services. */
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
