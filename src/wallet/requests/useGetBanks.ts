import { useEffect, useState } from 'react';
import { isPaymentUsingBank } from '@/checkout/rules/payment/paymentTests';
import { updateBankFetchingFlag, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { LinkedBankAccount, SelectedBankAccount } from '@/contract/records/bank';
import type { SelectedPayment } from '@/contract/records/payment';
import { dispatch } from '@/core/state/store';
import { useLoad } from '@/services/requests/useLoad';
import { isLinkActive, selectAccount } from '@/wallet/rules/bankAccounts';
import { getLinkedBanks, getProviderBanks } from './banks';

/** The accounts that can pay a bill. They load when the owner wants to pay through a bank. */
export const useGetBanks = (selectedPayment?: SelectedPayment) => {
  const isByBank = isPaymentUsingBank(selectedPayment?.mode);
  const [isAsked, setAsked] = useState(isByBank);
  if (isByBank && !isAsked) setAsked(true);
  const linked = useLoad(getLinkedBanks, isAsked && 'linked');
  const banks = useLoad(getProviderBanks, isAsked && 'banks');
  const [chosenId, setChosenId] = useState<number>();

  // A screen that changes the accounts sets this flag, so that they load again.
  const isStale = usePaymentDetailsSelector().selectedMerchantData.selectedMerchant?.fetchLinkedAccounts === true;
  useEffect(() => {
    if (!isByBank || !isStale) return;
    dispatch(updateBankFetchingFlag({ fetchLinkedAccounts: false }));
    setChosenId(undefined);
    if (linked.status !== 'loading') linked.reload();
  }, [isByBank, isStale]);

  const linkedBanks = (linked.data?.accounts ?? []).filter(({ status }) => isLinkActive(status));
  // If there is only one account, the owner needn't choose it.
  const chosen =
    linkedBanks.find(({ id }) => id === chosenId) ?? (linkedBanks.length === 1 ? linkedBanks[0] : undefined);
  const selectedBankAccount: Partial<SelectedBankAccount> = chosen ? selectAccount(chosen, banks.data) : {};
  const failed = [linked, banks].filter(({ status }) => status === 'failed');
  return {
    loading: linked.isReloading || [linked, banks].some(({ status }) => status === 'loading'),
    hasFailed: failed.length > 0,
    reload: () => Promise.all(failed.map(({ reload }) => reload())),
    providerBanks: banks.data ?? [],
    linkedBanks,
    customerInfo: linked.data?.customer ?? {},
    selectedBankAccount,
    handleBankSelection: (account?: LinkedBankAccount) => setChosenId(account?.id),
  };
};
