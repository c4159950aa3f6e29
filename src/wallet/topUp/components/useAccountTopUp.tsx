import { type ReactNode, useCallback, useRef, useState } from 'react';
import { topup_with_linked_bank } from '@/analytics/events/wallet';
import { getCurrentTime } from '@/analytics/timing';
import { BANK_ACCOUNT_STATES } from '@/contract/banks';
import { iconNames } from '@/contract/names/iconNames';
import type { BankCustomer, LinkedBankAccount, ProviderBank } from '@/contract/records/bank';
import type { TopUpBank } from '@/contract/records/topUp';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { LinkedBankStatusModal } from '@/ui/modals/LinkedBankStatusModal';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast } from '@/ui/overlays/Toast';
import { linkBank } from '@/wallet/banks/components/linkBank';
import { walletTestIds } from '@/wallet/testIds';
import { getTopupBanks } from '@/wallet/topUp/requests/topUpBanks';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

type Bank = Partial<ProviderBank>;

interface AccountTopUp {
  screenName: string;
  /** The store's record at the service that links accounts. */
  customerInfo?: BankCustomer;
  /**
   * Despite its name, this is the group of ways to top up that the owner has pressed. It is missing if the owner came
   * from another screen.
   */
  terms?: object;
  fromTopUpOptions?: boolean;
}

const { XENDIT_BANK, XENDIT_CONFIRM_PAYMENT } = walletTestIds.BANK_TOPUP;

/** Starts a top-up when the owner presses a linked account. If this isn't possible, `modals` tells the owner why. */
export const useAccountTopUp = (place: AccountTopUp) => {
  const { screenName, terms } = place;
  /** The fees and limits of each bank. The form can't open without them. */
  const banks = useRef<Promise<readonly TopUpBank[]>>(undefined);
  const { pending, waitFor, leave } = usePending();
  const [lapsed, setLapsed] = useState<{ bank: Bank; account: LinkedBankAccount }>();

  const load = useCallback(() => {
    banks.current ??= getTopupBanks();
    banks.current.catch(() => {
      banks.current = undefined;
    });
    return banks.current;
  }, []);
  useScreenFocusEffect(
    useCallback(() => {
      banks.current = undefined;
      load();
    }, [load]),
  );

  const topUpFrom = async (bank: Bank, account: LinkedBankAccount) => {
    const { name } = bank.source ?? {};
    topup_with_linked_bank({ parameters: { current_screen_name: screenName, linkedBankSelected: name } });
    if (account.status === BANK_ACCOUNT_STATES.EXPIRED) return setLapsed({ bank, account });
    await waitFor('banks', async (isAwaited) => {
      const known = await load().catch(() => undefined);
      if (!isAwaited()) return;
      if (!known) return Toast({ message: texts.BANKS_NOT_LOADED });
      const found = known.find(({ channel_code }) => channel_code === bank.channel_code);
      navigate('TopUp', {
        bankInfo: { ...terms, ...found, channel_code: found?.channel_code ?? '', bank: { name, ...found?.bank } },
        bankDetails: account,
        ttiTimeStart: getCurrentTime(),
        testIdPrefixInput: XENDIT_BANK,
        testIdPrefixConfirm: XENDIT_CONFIRM_PAYMENT,
        showDecimal: true,
      });
    });
  };

  const modals: ReactNode = (
    <>
      <LoadingModal show={pending !== ''} onCloseModal={leave} />
      {lapsed ? (
        <LinkedBankStatusModal
          iconName={iconNames.ARROWS_ROTATE}
          title={texts.RELINK_YOUR(lapsed.bank.source?.name ?? '')}
          message={texts.BANK_ACCOUNT_MODAL_MSG}
          primaryButtonText={texts.RELINK}
          secondaryButtonText={appStrings.CANCEL}
          handlePrimaryButton={() => {
            setLapsed(undefined);
            linkBank({ ...place, ...lapsed });
          }}
          handleSecondaryButton={() => setLapsed(undefined)}
        />
      ) : null}
    </>
  );
  return { topUpFrom, modals };
};
