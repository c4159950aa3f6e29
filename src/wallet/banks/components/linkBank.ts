import { select_bank_account } from '@/analytics/events/wallet';
import { getCurrentTime } from '@/analytics/timing';
import type { BankCustomer, LinkedBankAccount, ProviderBank } from '@/contract/records/bank';
import { navigate } from '@/core/navigation';
import { BANK_STATES } from '@/wallet/rules/bankStates';

interface Linking {
  screenName: string;
  bank: Partial<ProviderBank>;
  /** An account that the owner links again because its link has expired. */
  account?: LinkedBankAccount;
  /** The store's record at the service that links accounts. */
  customerInfo?: BankCustomer;
  isPayment?: boolean;
  fromTopUpOptions?: boolean;
}

/** Opens the steps for linking an account of this bank. If that isn't possible now, it tells the owner. */
export const linkBank = (linking: Linking) => {
  const { screenName, bank, account, customerInfo, isPayment = false, fromTopUpOptions = false } = linking;
  const { name = '', is_enabled } = bank.source ?? {};
  select_bank_account({ parameters: { bankSelected: name, current_screen_name: screenName } });
  if (bank.is_enabled && is_enabled) {
    return navigate('DisplayBankInstructions', {
      bankInfo: bank as ProviderBank,
      bankAccountInfo: account,
      customerInfo,
      isPayment,
      fromTopUpOptions,
    });
  }
  navigate('BankStates', {
    type: BANK_STATES.LINKING_UNAVAILABLE,
    bankName: name,
    isPayment,
    ttiTimeStart: getCurrentTime(),
  });
};
