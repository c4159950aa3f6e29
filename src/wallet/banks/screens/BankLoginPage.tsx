import { useEffect, useRef, useState } from 'react';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { updateBankFetchingFlag } from '@/checkout/state/paymentDetailsSlice';
import { BANKS } from '@/contract/banks';
import { screenNames } from '@/contract/names/screenNames';
import type { BankLogin } from '@/contract/records/bank';
import type { ScreenProps } from '@/core/feature';
import { useSingleEnd } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';
import { useLoad } from '@/services/requests/useLoad';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { LinkBankAccountModal } from '@/ui/modals/LinkBankAccountModal';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { bankTexts as texts } from '@/wallet/banks/texts';
import { BankPageView } from '@/wallet/components/BankPageView';
import { followLink, getBankLogin } from '@/wallet/requests/banks';
import { BANK_STATES, type BankState } from '@/wallet/rules/bankStates';
import { pageStep } from '@/wallet/rules/pageStep';

const screenName = screenNames.BankLoginPage;

/** The bank's page is wider than a phone, so this script shrinks it. */
const fitToPhone = `(() => {
  const view = document.createElement('meta');
  view.name = 'viewport';
  view.content = 'width=device-width, initial-scale=0.8';
  document.head.appendChild(view);
})()`;

/** The bank's own page, where the owner agrees to link an account. */
const BankLoginPage = ({ route: { params }, navigation }: ScreenProps<'BankLoginPage'>) => {
  const { bankInfo, bankAccountInfo, isPayment, fromTopUpOptions, previousScreenName, ttiTimeStart } = params;
  const bankName = bankInfo?.source?.name ?? '';
  const [isLeaving, setLeaving] = useState(false);
  const endOnce = useSingleEnd();
  /** `useLoad` loads again on a new day. The owner may be logging in at that moment, so keep the open page. */
  const opened = useRef<BankLogin>(undefined);
  const login = useLoad(async () => {
    opened.current ??= await getBankLogin(bankInfo, bankAccountInfo);
    return opened.current;
  });

  useEffect(() => {
    callTTIEvent({
      current_screen_name: screenName,
      componentName: ttiComponentNames.LINK_BANK_ACCOUNT.BANK_LOGIN_PAGE,
      previousScreenName,
      startTime: ttiTimeStart ?? 0,
      bank: bankName,
    });
  }, []);

  const end = (type: BankState) =>
    endOnce(() =>
      navigation.replace('BankStates', {
        type,
        bankName,
        isPayment,
        fromTopUpOptions,
        error: type !== BANK_STATES.LINKING_SUCCESS,
        ttiTimeStart: getCurrentTime(),
      }),
    );
  // Browsers hide the addresses of another site's pages from the app. So the app also asks for the linked accounts.
  useEffect(() => followLink(bankInfo ?? {}, () => end(BANK_STATES.LINKING_SUCCESS)), []);
  // Make the payment screen load the linked accounts again when the owner returns to it.
  useEffect(() => () => void (isPayment && dispatch(updateBankFetchingFlag({ fetchLinkedAccounts: true }))), []);
  const hasFailed = login.status === 'failed';
  useEffect(() => {
    if (hasFailed) end(BANK_STATES.SERVICE_UNAVAILABLE);
  }, [hasFailed]);

  const onAddress = (address: string) => {
    if (!login.data) return;
    const step = pageStep('link', address, login.data);
    if (step === 'failure') end(BANK_STATES.LINKING_FAILURE);
    if (step === 'success') end(BANK_STATES.LINKING_SUCCESS);
  };
  const ask = () => setLeaving(true);
  useBackHandler({ onPressBack: ask });
  return (
    <OrderTemplate
      headerTitle={texts.LINK(bankName || texts.YOUR_BANK)}
      screenName={screenName}
      onPressHeaderBack={ask}
    >
      <BankPageView
        address={login.data?.authorizer_url}
        script={bankName === BANKS.CHINABANK ? fitToPhone : undefined}
        onAddress={onAddress}
        loadingMessage={login.data ? undefined : texts.FETCH_BANK_PAGE}
      />
      {isLeaving && <LinkBankAccountModal handleCancel={() => setLeaving(false)} handleLeave={navigation.goBack} />}
    </OrderTemplate>
  );
};

export default BankLoginPage;
