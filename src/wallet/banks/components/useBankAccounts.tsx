import { useEffect, useRef, useState } from 'react';
import { topup_with_linked_bank } from '@/analytics/events/wallet';
import { getCurrentTime } from '@/analytics/timing';
import { iconNames } from '@/contract/iconNames';
import type { LinkedBankAccount, ProviderBank } from '@/contract/records/bank';
import type { StoredTopUpCategory, TopUpBank } from '@/contract/records/topUp';
import type { Navigation } from '@/core/navigation';
import { useScreenReturn } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { useLoad } from '@/services/requests/useLoad';
import { Toast } from '@/ui/components/Toast';
import { LinkedBankStatusModal } from '@/ui/modals/LinkedBankStatusModal';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { getLinkedBanks, getProviderBanks, getTopUpBanks } from '@/wallet/requests/banks';
import { getProviderBank, isLinkActive } from '@/wallet/rules/bankAccounts';
import { walletTestIds } from '@/wallet/testIds';
import { linkBank } from './linkBank';

const { XENDIT_BANK, XENDIT_CONFIRM_PAYMENT } = walletTestIds.BANK_TOPUP;

/** No account is used before its limits and fee are known: they are asked for early, and anew after a failure. */
const useTopUpBanks = () => {
  const asked = useRef<Promise<TopUpBank[]>>(undefined);
  const ask = () => {
    asked.current = getTopUpBanks();
    asked.current.catch(() => {
      asked.current = undefined;
    });
    return asked.current;
  };
  useEffect(() => void ask(), []);
  return () => asked.current ?? ask();
};

interface Opener {
  navigation: Navigation;
  screenName: string;
  /** The way to top up that led here. */
  source?: StoredTopUpCategory;
  isPayment?: boolean;
  fromTopUpOptions?: boolean;
}

/** The banks of a store, and what a press on one does. Whoever takes it draws `notices`. */
export const useBankAccounts = ({ navigation, screenName, source, isPayment, fromTopUpOptions }: Opener) => {
  const linked = useLoad(getLinkedBanks, 'linked');
  const banks = useLoad(getProviderBanks, 'banks');
  const getTerms = useTopUpBanks();
  const { pending, waitFor } = usePending();
  const [expired, setExpired] = useState<LinkedBankAccount>();
  useScreenReturn(linked.reload);

  const link = (bank: Partial<ProviderBank>, account?: LinkedBankAccount) =>
    linkBank({
      ...{ navigation, screenName, bank, account, isPayment, fromTopUpOptions },
      customer: linked.data?.customer,
    });

  const topUpFrom = (account: LinkedBankAccount) => {
    const bank = getProviderBank(banks.data, account.xendit_source_id);
    topup_with_linked_bank({ parameters: { current_screen_name: screenName, linkedBankSelected: bank.source?.name } });
    if (!isLinkActive(account.status)) return setExpired(account);
    waitFor(texts.GETTING_TERMS, async () => {
      const terms = await getTerms().catch(() => undefined);
      if (!navigation.isFocused()) return;
      if (!terms) return Toast({ message: texts.TERMS_NOT_LOADED });
      const entry = terms.find(({ channel_code }) => channel_code === bank.channel_code);
      navigation.navigate('TopUp', {
        bankInfo: { channel_code: '', ...entry, bank: { ...source, ...entry?.bank } },
        bankDetails: account,
        ...{ testIdPrefixInput: XENDIT_BANK, testIdPrefixConfirm: XENDIT_CONFIRM_PAYMENT, showDecimal: true },
        ttiTimeStart: getCurrentTime(),
      });
    });
  };

  const expiredBank = getProviderBank(banks.data, expired?.xendit_source_id);
  const notices = (
    <>
      {expired && (
        <LinkedBankStatusModal
          iconName={iconNames.ARROWS_ROTATE}
          title={texts.RELINK(expiredBank.source?.name ?? '')}
          message={texts.RELINK_CONTENT}
          primaryButtonText={texts.RELINK_ACCOUNT}
          secondaryButtonText={texts.CANCEL}
          handlePrimaryButton={() => {
            setExpired(undefined);
            link(expiredBank, expired);
          }}
          handleSecondaryButton={() => setExpired(undefined)}
        />
      )}
      <LoadingModal show={pending !== ''} message={pending} />
    </>
  );
  return { linked, banks, link, topUpFrom, notices };
};
