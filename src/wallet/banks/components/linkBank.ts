import { select_bank_account } from '@/analytics/events/wallet';
import { getCurrentTime } from '@/analytics/timing';
import type { BankCustomer, LinkedBankAccount, ProviderBank } from '@/contract/records/bank';
import type { Navigation } from '@/core/navigation';
import { BANK_STATES } from '@/wallet/rules/bankStates';

interface Linking {
  navigation: Navigation;
  screenName: string;
  bank: Partial<ProviderBank>;
  /** The account whose link has lapsed. */
  account?: LinkedBankAccount;
  customer?: BankCustomer;
  isPayment?: boolean;
  fromTopUpOptions?: boolean;
}

/** Shows how the bank is linked, or that it can't be linked now. */
export const linkBank = ({ navigation, screenName, bank, account, customer, isPayment, fromTopUpOptions }: Linking) => {
  const { name = '', is_enabled } = bank.source ?? {};
  select_bank_account({ parameters: { bankSelected: name, current_screen_name: screenName } });
  if (bank.is_enabled && is_enabled) {
    navigation.navigate('DisplayBankInstructions', {
      ...{ bankInfo: bank as ProviderBank, customerInfo: customer, bankAccountInfo: account },
      ...{ isPayment, fromTopUpOptions },
    });
  } else {
    navigation.navigate('BankStates', {
      ...{ type: BANK_STATES.LINKING_UNAVAILABLE, bankName: name, isPayment },
      ttiTimeStart: getCurrentTime(),
    });
  }
};
