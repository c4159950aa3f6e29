import { type Ref, useImperativeHandle, useRef } from 'react';
import { PaymentTypes } from '@/contract/credit';
import { screenNames } from '@/contract/names/screenNames';
import type { SelectedBankAccount } from '@/contract/records/bank';
import type { Payee, SelectedPayment } from '@/contract/records/payment';
import { getFormattedPesos } from '@/core/values/money';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { linkBank } from '@/wallet/banks/components/linkBank';
import { SelectBankAccounts } from '@/wallet/banks/components/SelectBankAccounts';
import { useGetBanks } from '@/wallet/requests/useGetBanks';
import { getProviderBank } from '@/wallet/rules/bankAccounts';

const screenName = screenNames.PaymentActivity;

export interface BankAccountsHandle {
  /** Lets the owner choose the account that pays. */
  choose: () => void;
}

interface BankAccountsProps {
  ref: Ref<BankAccountsHandle>;
  selectedPayment?: SelectedPayment;
  amount: number;
  onPay: (account: Payee) => void;
}

/** The owner's bank accounts, for paying a bill from one of them. */
export const BankAccounts = ({ ref, selectedPayment, amount, onPay }: BankAccountsProps) => {
  const banks = useGetBanks(selectedPayment);
  const linkedBanksSheet = useRef<BottomSheet>(null);
  const linkBankSheet = useRef<BottomSheet>(null);
  useImperativeHandle(ref, () => ({ choose: () => showBottomSheetByRef(linkedBanksSheet, 1500) }), []);

  const pay = () => {
    const account = banks.selectedBankAccount as SelectedBankAccount;
    const { provider_id: providerId, source_id: sourceId } = getProviderBank(
      banks.providerBanks,
      account.xendit_source_id,
    );
    onPay({
      paymentMethod: account.name,
      bank: account,
      providerId,
      sourceId,
      providerPayload: JSON.stringify({ xendit_account_id: account.id }),
      paymentType: PaymentTypes.CREDIT_CLEARANCE,
    });
  };
  return (
    <SelectBankAccounts
      screenName={screenName}
      linkedBanksSheetRef={linkedBanksSheet}
      linkBankSheetRef={linkBankSheet}
      banks={banks}
      amount={getFormattedPesos(amount)}
      handleNavigationToInstructions={(bank) =>
        linkBank({ screenName, bank, customerInfo: banks.customerInfo, isPayment: true })
      }
      handlePayment={pay}
    />
  );
};
