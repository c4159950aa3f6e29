import { useEffect, useRef, useState } from 'react';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { startPurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { screenNames } from '@/contract/names/screenNames';
import type { TopUpOption } from '@/contract/records/topUp';
import { TRANSACTION_STATUS, type TransactionOutcome } from '@/contract/transactions';
import { TopUpTokara } from '@/core/appTexts/topUps';
import { isLedra } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { useSingleEnd } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { followBill } from '@/credit/requests/billStatus';
import { creditChanged } from '@/credit/requests/creditChanged';
import { usedBankPages } from '@/credit/requests/outstandingBills';
import { openResult } from '@/eservices/payment/components/endings';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { handOver } from '@/platform/links/openLink';
import { coinsChanged } from '@/profile/requests/userData';
import { notePayment } from '@/services/payments/paymentsOut';
import { noteResult } from '@/services/payments/unreadResults';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { Toast } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { BankPageView } from '@/wallet/components/BankPageView';
import { type PageKind, pageStep } from '@/wallet/rules/pageStep';
import { bankForm } from '@/wallet/topUp/components/bankForm';
import { openWalletOnTop } from '@/wallet/topUp/components/openWalletOnTop';
import { TopUpBankHeader } from '@/wallet/topUp/components/TopUpBankHeader';
import { useTopUpEnds } from '@/wallet/topUp/components/useTopUpEnds';
import { FOR_MOBILE_NUMBER } from '@/wallet/topUp/rules/pageMessages';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const screenName = screenNames.BankOTPPage;
const { SUCCESSFUL, PROCESSING, FAILURE } = TRANSACTION_STATUS;

/** In milliseconds. If the page shows an error, it closes after this time. */
const patience = 3000;
/** In milliseconds. The e-wallet's app needs this time to come to the front. */
const appSwitchTime = 1000;

/**
 * The page where the owner pays for a top-up, or pays a bill of store credit. The app reads the result from the URLs
 * that this page opens.
 */
const BankOTPPage = ({ route: { params }, navigation }: ScreenProps<'BankOTPPage'>) => {
  const { response = {}, bank = '', paymentMethod = '', bankInfo, statusInfo } = params;
  const { fromMainScreen = false, isOneTimeOption = false, customHeader = false } = params;
  const { checkout_url = '', failure_redirect_url = '' } = response;
  // Keep this purchase, because another one may begin while this page is still open.
  const [purchase] = useState(usePaymentDetailsSelector().selectedMerchantData);
  const { eService = '', selectedMerchant, reference = '' } = purchase;
  const paymentMode = selectedMerchant?.paymentMode ?? '';
  const isBill = Boolean(statusInfo) && isLedra(eService);
  const kind: PageKind = fromMainScreen ? 'gcash' : isOneTimeOption ? 'oneTime' : isBill ? 'ledraBill' : 'linkedBank';
  const hasSeenPayment = useRef(false);
  const endOnce = useSingleEnd();
  const topUpOption = paymentMethod || paymentMode;
  const topUp = useTopUpEnds({ params, navigation, topUpOption, endOnce });

  useEffect(notePayment, []);
  useEffect(() => {
    callTTIEvent({
      current_screen_name: screenName,
      componentName: ttiComponentNames.TOP_UP_TOKARA.BANK_OTP_PAGE,
      startTime: params.ttiTimeStart ?? 0,
      previousScreenName: screenHistory().previousScreen,
      topup_option: topUpOption,
    });
  }, []);

  /** The next attempt to pay the bill then gets a new page. */
  const dropBankPage = () => usedBankPages.add(String(selectedMerchant?.billId));

  /**
   * Shows whether a bill was paid. `isKnown` is false if the bank hasn't confirmed the payment yet. Then the phone
   * keeps the payment, so that the owner can continue on the bank's page later.
   */
  const endBill = (status: TransactionOutcome, isKnown = true) =>
    endOnce(() => {
      const isSuccessful = status !== FAILURE;
      if (!isSuccessful) dropBankPage();
      if (isKnown) noteResult(reference, isSuccessful ? 'paid' : 'notPaid');
      dispatch(setReloadActivities());
      creditChanged();
      // If the bill wasn't paid, keep the purchase, so that the owner can try again. The service may answer the old
      // reference with the old page, so the next attempt gets a new one.
      dispatch(startPurchase(isSuccessful ? {} : { ...purchase, reference: undefined }));
      openResult({
        eServiceType: eService,
        paymentMode,
        statusInfo: { ...statusInfo, client_id: reference, status, isSuccessful },
        ttiTimeStart: getCurrentTime(),
      });
    });

  // Browsers hide the addresses of another site's pages from the app. So the app also asks the service for the end.
  useEffect(() => {
    if (!isBill) return topUp.follow();
    const { billId = '', transactionIds, planId } = selectedMerchant ?? {};
    return followBill({ billId, transactionIds, planId }, (isPaid) => endBill(isPaid ? SUCCESSFUL : FAILURE));
  }, []);

  const openApp = async (address: string) => {
    if (!(await handOver(address))) return Toast({ message: texts.APP_MISSING, isShort: false });
    endOnce(() => setTimeout(() => openWalletOnTop(navigation), appSwitchTime));
  };

  const leave = () => {
    if (isBill && hasSeenPayment.current) return endBill(PROCESSING, false);
    endOnce(() => {
      if (isBill) {
        creditChanged();
        Toast({ message: texts.BILL_LEFT_AT_BANK, kind: 'note', isShort: false });
      } else coinsChanged(); // The form shows the balance, which has changed if the owner has paid.
      if (isOneTimeOption && bankInfo) navigation.replace('TopUp', bankForm(bankInfo as TopUpOption));
      else navigation.goBack();
    });
  };

  /** Runs for the bank's last page, which has `told` how the payment has ended. */
  const endPage = (told: 'success' | 'failure', address: string) => {
    if (kind === 'gcash') topUp.openProcessing(address, told === 'success' ? undefined : 0);
    else if (kind === 'ledraBill') endBill(told === 'success' ? PROCESSING : FAILURE);
    else topUp.endPage(told);
  };

  const follow = (address: string) => {
    const step = pageStep(kind, address, response);
    if (step === 'app') openApp(address);
    else if (step === 'success' || step === 'failure') endPage(step, address);
    else if (step === 'processing') topUp.end(step);
    else if (step === 'paid') hasSeenPayment.current = true;
    else if (step === 'error' && isBill) {
      if (!hasSeenPayment.current) dropBankPage();
      setTimeout(leave, patience);
    } else if (step === 'error') topUp.settle();
  };
  /**
   * Returns false if the page must not open a URL, because the e-wallet's app opens it. The page also doesn't open the
   * last URL of a GCash payment, because the next screen sends a request to this URL.
   */
  const mayOpen = (address: string) => {
    const step = pageStep(kind, address, response);
    const isKept = step === 'app' || (kind === 'gcash' && (step === 'success' || step === 'failure'));
    if (isKept) follow(address);
    return !isKept;
  };

  const onPressBack = () => {
    if (kind === 'gcash' && hasSeenPayment.current) {
      return topUp.openProcessing(failure_redirect_url, undefined, true);
    }
    if (kind === 'gcash') return topUp.settle();
    // The coins may come later, and an owner who sees only the form with the old balance would top up again.
    if (!isBill && hasSeenPayment.current) return topUp.endPage('processing');
    // Once the app asks how the top-up has ended, the result follows.
    if (!topUp.isSettling) leave();
  };
  useBackHandler({ onPressBack });

  const isByWay = kind === 'gcash' || kind === 'oneTime';
  const title = isByWay ? texts.TOP_UP_WITH(bank) : texts.ENTER_OTP(bank);
  const needsReferer = isOneTimeOption && bank.toLowerCase().includes('bdo');
  const fetching = isByWay ? TopUpTokara.fetchPartnerLogin : TopUpTokara.fetchBankOTPPage;
  return (
    <SimpleTemplate
      screenName={screenName}
      headerTitle={title}
      showHeader={!customHeader}
      showCartButton={false}
      onPressBack={onPressBack}
    >
      {customHeader ? <TopUpBankHeader headerText={title} onPressBack={onPressBack} /> : null}
      <BankPageView
        address={checkout_url}
        headers={needsReferer ? { Referer: envConfig.PAYMENTS_REFERER_URL } : undefined}
        script={FOR_MOBILE_NUMBER}
        mayOpen={mayOpen}
        onAddress={follow}
        onMessage={topUp.hear}
        loadingMessage={topUp.isSettling ? texts.CLOSING_PAGE : checkout_url ? undefined : fetching}
      />
    </SimpleTemplate>
  );
};

export default BankOTPPage;
