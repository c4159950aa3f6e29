import type { RefObject } from 'react';
import { click_button } from '@/analytics/events/popups';
import { pay_using_bank } from '@/analytics/events/wallet';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { ProviderBank } from '@/contract/records/bank';
import { ledraScreenTestIds } from '@/credit/testIds';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import type { useGetBanks } from '@/wallet/requests/useGetBanks';
import { LinkBanksBottomSheet } from './LinkBanksBottomSheet';
import { LinkedBanksBottomSheet } from './LinkedBanksBottomSheet';

const ids = ledraScreenTestIds.LEDRA_PAYMENT_DETAILS;

interface SelectBankAccountsProps {
  screenName: string;
  linkedBanksSheetRef: RefObject<BottomSheet | null>;
  linkBankSheetRef: RefObject<BottomSheet | null>;
  banks: ReturnType<typeof useGetBanks>;
  /** The amount to pay, with its currency sign. */
  amount: string;
  handleNavigationToInstructions: (bank: ProviderBank) => void;
  handlePayment: () => void;
}

/**
 * Two sheets for paying from a linked account. In the first, the owner chooses an account. In the second, the owner
 * chooses a bank to link.
 */
export const SelectBankAccounts = ({
  screenName: current_screen_name,
  linkedBanksSheetRef,
  linkBankSheetRef,
  banks,
  amount,
  handleNavigationToInstructions,
  handlePayment,
}: SelectBankAccountsProps) => {
  const { linkedBanks, providerBanks, selectedBankAccount, handleBankSelection } = banks;
  const reportPress = (button: string) =>
    click_button({
      parameters: {
        'Top-up Tokara radio button': false,
        'Pay with a linked bank account': true,
        'Button Name': button,
        current_screen_name,
      },
    });
  const chooseBank = () => {
    closeBottomSheetByRef(linkedBanksSheetRef, 500);
    showBottomSheetByRef(linkBankSheetRef, 2000);
  };
  const pay = () => {
    if (!linkedBanks.length) {
      reportPress(ButtonNames.LINK_A_BANK_ACCOUNT);
      return chooseBank();
    }
    closeBottomSheetByRef(linkedBanksSheetRef, 500);
    reportPress(ButtonNames.LEDRA_PAY_BILL_NOW);
    pay_using_bank({ parameters: { 'Bank account used': selectedBankAccount.name, current_screen_name } });
    handlePayment();
  };
  const link = (bank: ProviderBank) => {
    closeBottomSheetByRef(linkBankSheetRef, 500);
    handleNavigationToInstructions(bank);
  };
  return (
    <>
      <LinkedBanksBottomSheet
        sheetRef={linkedBanksSheetRef}
        selectedBank={selectedBankAccount}
        availableBanks={providerBanks}
        linkedBanks={linkedBanks}
        status={banks.hasFailed ? 'failed' : banks.loading ? 'loading' : 'loaded'}
        onTryAgain={banks.reload}
        amount={amount}
        handleNavigationToPayment={pay}
        handleLinkBankAccount={chooseBank}
        handleBankSelection={handleBankSelection}
        testID={ids.LINKED_BANKS_BOTTOM_SHEET}
      />
      <LinkBanksBottomSheet
        sheetRef={linkBankSheetRef}
        availableBanks={providerBanks}
        handleBottomSheetClose={() => closeBottomSheetByRef(linkBankSheetRef, 500)}
        handleNavigation={link}
        testID={ids.LINK_BANKS_BOTTOM_SHEET}
      />
    </>
  );
};
