import type { RefObject } from 'react';
import type { LinkedBankAccount, ProviderBank, SelectedBankAccount } from '@/contract/records/bank';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { DisplayBankAccount } from '@/wallet/components/rows/DisplayBankAccount';
import { describeAccount } from '@/wallet/rules/bankAccounts';

interface LinkedBanksBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  selectedBank: Partial<SelectedBankAccount>;
  availableBanks: readonly ProviderBank[];
  linkedBanks: readonly LinkedBankAccount[];
  status: 'loading' | 'failed' | 'loaded';
  onTryAgain: () => void;
  /** The amount to pay, with its currency sign. */
  amount: string;
  handleNavigationToPayment: () => void;
  handleLinkBankAccount: () => void;
  handleBankSelection: (account: LinkedBankAccount) => void;
  testID: string;
}

/** Lets the owner choose which linked account pays. */
export const LinkedBanksBottomSheet = ({
  sheetRef,
  selectedBank,
  availableBanks,
  linkedBanks,
  status,
  onTryAgain,
  amount,
  handleNavigationToPayment,
  handleLinkBankAccount,
  handleBankSelection,
  testID,
}: LinkedBanksBottomSheetProps) => {
  const content = () => {
    if (status === 'loading') return <RowsLoader count={2} height={64} />;
    if (status === 'failed') return <LoadFailed isSmall text={texts.ACCOUNTS_NOT_LOADED} onTryAgain={onTryAgain} />;
    const hasAccounts = linkedBanks.length > 0;
    return (
      <>
        {linkedBanks.map((account, index) => (
          <DisplayBankAccount
            key={account.id}
            isLinked
            asSelectableOption
            showIcon={false}
            {...describeAccount(account, availableBanks)}
            selected={account.id === selectedBank.id}
            onBankAccountPress={() => handleBankSelection(account)}
            testID={`${testID}-${index + 1}`}
          />
        ))}
        <LargeButton
          label={hasAccounts ? texts.PAY(amount) : texts.LINK_A_NEW_ACCOUNT}
          onPress={handleNavigationToPayment}
          isDisabled={hasAccounts && selectedBank.id === undefined}
          buttonTestID={`${testID}-pay`}
        />
        {hasAccounts && <LargeButton isPlain label={texts.LINK_ANOTHER} onPress={handleLinkBankAccount} />}
      </>
    );
  };
  const isEmpty = status === 'loaded' && !linkedBanks.length;
  return (
    <FittingSheet
      sheetRef={sheetRef}
      title={isEmpty ? texts.NO_LINKED_BANK_ACCOUNTS : texts.PAY_WITH}
      text={isEmpty ? texts.LINKED_FOR_BILLS : undefined}
      testID={testID}
    >
      {content()}
    </FittingSheet>
  );
};
