import type { BankCustomer, LinkedBankAccount, ProviderBank, SelectedBankAccount } from '@/contract/records/bank';
import type { SelectedPayment } from '@/contract/records/payment';

interface Banks {
  loading: boolean;
  providerBanks: readonly ProviderBank[];
  /** The accounts that can pay. */
  linkedBanks: readonly LinkedBankAccount[];
  customerInfo: BankCustomer;
  selectedBankAccount: Partial<SelectedBankAccount>;
  handleBankSelection: (account?: LinkedBankAccount) => void;
}

/** The accounts from which a bill can be paid, once its owner pays through a bank. */
export const useGetBanks = (_selectedPayment?: SelectedPayment): Banks => ({
  loading: false,
  providerBanks: [],
  linkedBanks: [],
  customerInfo: {},
  selectedBankAccount: {},
  handleBankSelection: () => {},
});
