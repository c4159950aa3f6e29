import { stateSlice } from '@/core/stateSlice';

type Fields = Readonly<Record<string, unknown>>;

/** The purchase being paid right now. Each way of paying writes the fields that it needs. */
export interface SelectedMerchantData {
  serviceType?: string;
  eService?: string;
  selectedMerchant?: Fields;
  amountInfo?: Fields & {
    totalAmount?: number;
    modeValue?: number;
    principalAmount?: number;
    amount?: number;
    tokaraMinimumAmount?: number;
  };
  selectedPayment?: Fields;
  billingStatus?: number | boolean;
  promoInfo?: Fields;
  [field: string]: unknown;
}

const initialState = { selectedMerchantData: {} as SelectedMerchantData };

const change = (state: typeof initialState, fields: SelectedMerchantData) => ({
  selectedMerchantData: { ...state.selectedMerchantData, ...fields },
});

export const paymentDetailsSlice = stateSlice('paymentDetailsReducer', initialState, () => ({
  /** Lays fields over the record; an empty record clears it. */
  setSelectedMerchantData: (
    state,
    { selectedMerchantData: fields }: { selectedMerchantData?: SelectedMerchantData },
  ) => (fields && Object.keys(fields).length > 0 ? change(state, fields) : initialState),
  updateAmountInfo: (state, fields: NonNullable<SelectedMerchantData['amountInfo']>) =>
    change(state, { amountInfo: { ...state.selectedMerchantData.amountInfo, ...fields } }),
  removePaymentOption: (state) => change(state, { selectedPayment: {} }),
  updateBankFetchingFlag: (state, fields: { fetchLinkedAccounts: boolean }) =>
    change(state, { selectedMerchant: { ...state.selectedMerchantData.selectedMerchant, ...fields } }),
}));

export const { setSelectedMerchantData, updateAmountInfo, removePaymentOption, updateBankFetchingFlag } =
  paymentDetailsSlice.actions;
