import { useEffect, useRef, useState } from 'react';
import { coinsChanged } from '@/account/requests/userData';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { startPurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { screenNames } from '@/contract/names/screenNames';
import type { TopUpOption } from '@/contract/records/topUp';
import { TOP_UP_STATUS } from '@/contract/topUps';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { TopUpTokara } from '@/core/appTexts/topUps';
import type { ScreenProps } from '@/core/feature';
import { generateOrderId } from '@/core/generateOrderId';
import { useSingleEnd } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { prefixMobileNumberWith0 } from '@/core/values/mobileNumbers';
import { creditChanged } from '@/credit/requests/creditChanged';
import { openResult } from '@/eservices/payment/components/endings';
import { isLedra } from '@/eservices/rules/serviceTests';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { handOver } from '@/platform/links/openLink';
import { forgetPayment } from '@/services/payments/unsettledPayments';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { Toast } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { BankPageView } from '@/wallet/components/BankPageView';
import { settleTopUp, type TopUpEnd } from '@/wallet/requests/settleTopUp';
import { BANK_STATES } from '@/wallet/rules/bankStates';
import { type PageKind, pageStep } from '@/wallet/rules/pageStep';
import { bankForm } from '@/wallet/topUp/components/bankForm';
import { openWalletOnTop } from '@/wallet/topUp/components/openWalletOnTop';
import { TopUpBankHeader } from '@/wallet/topUp/components/TopUpBankHeader';
import { FOR_MOBILE_NUMBER, hearPage } from '@/wallet/topUp/rules/pageMessages';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const screenName = screenNames.BankOTPPage;
const { SUCCESS, PROCESSING } = TOP_UP_STATUS;

/** Pages that say of themselves that something went wrong are believed after so long. */
const patience = 3000;
/** The other app needs a moment to come to the front. */
const handOverTime = 1000;

/** The page on which a top-up, or a bill of store credit, is paid. What it leads to tells how that ended. */
const BankOTPPage = ({ route: { params }, navigation }: ScreenProps<'BankOTPPage'>) => {
  const { response = {}, bank = '', paymentMethod = '', bankInfo, statusInfo } = params;
  const { fromMainScreen = false, isOneTimeOption = false, customHeader = false } = params;
  const { checkout_url = '', success_redirect_url = '', failure_redirect_url = '' } = response;
  const { eService = '', selectedMerchant, reference = '' } = usePaymentDetailsSelector().selectedMerchantData;
  const paymentMode = selectedMerchant?.paymentMode ?? '';
  const isBill = Boolean(statusInfo) && isLedra(eService);
  const kind: PageKind = fromMainScreen ? 'gcash' : isOneTimeOption ? 'oneTime' : isBill ? 'ledraBill' : 'linkedBank';
  const [isSettling, setSettling] = useState(false);
  const [known] = useState(() => ({
    current: { mobileNumber: '', referenceNumber: generateOrderId() as string | number },
  }));
  const hasSeenPayment = useRef(false);
  const endOnce = useSingleEnd();

  useEffect(() => {
    callTTIEvent({
      current_screen_name: screenName,
      componentName: ttiComponentNames.TOP_UP_TOKARA.BANK_OTP_PAGE,
      startTime: params.ttiTimeStart ?? 0,
      previousScreenName: screenHistory().currentScreen,
      topup_option: paymentMethod || paymentMode,
    });
  }, []);

  const openNext = (
    screen: 'TopUpTransactionSuccess' | 'TopUpProcessing',
    status: string,
    more: { requestUrl?: string; pressedBack?: boolean; isBalanceKnown?: boolean } = {},
  ) => {
    const { mobileNumber, referenceNumber } = known.current;
    dispatch(setReloadActivities());
    navigation.replace(screen, {
      response,
      requestedAmount: params.requestedAmount,
      serviceFee: params.serviceFee,
      extraPaymentSummaryData: params.extraPaymentSummaryData,
      fromMainScreen,
      paymentMethod: mobileNumber ? `${paymentMethod}\n${prefixMobileNumberWith0(mobileNumber)}` : paymentMethod,
      mobileNumber,
      referenceNumber,
      status,
      requestUrl: '',
      successUrl: success_redirect_url,
      failureUrl: failure_redirect_url,
      pressedBack: false,
      isCustomPaymentSummary: isOneTimeOption,
      ttiTimeStart: getCurrentTime(),
      previousScreen: screenName,
      ...more,
    });
  };
  const openProcessing = (requestUrl: string, pressedBack = false) =>
    endOnce(() => openNext('TopUpProcessing', PROCESSING, { requestUrl, pressedBack }));
  const openFailure = () =>
    endOnce(() =>
      navigation.replace('BankStates', {
        type: isOneTimeOption ? BANK_STATES.CANCELLED : BANK_STATES.TOPUP_FALIURE,
        fromMainScreen,
        isOneTimeOption,
        ttiTimeStart: getCurrentTime(),
        topUpOption: paymentMethod || paymentMode,
      }),
    );
  const openSuccess = () =>
    endOnce(async () => {
      setSettling(true);
      const isBalanceKnown = await coinsChanged();
      openNext('TopUpTransactionSuccess', SUCCESS, { isBalanceKnown });
    });
  const ends: Readonly<Record<TopUpEnd, () => unknown>> = {
    success: openSuccess,
    failure: openFailure,
    processing: () => endOnce(() => openNext('TopUpTransactionSuccess', PROCESSING)),
  };

  /** The address with what its service wants to know. */
  const withNumbers = (address: string, referenceNumber = known.current.referenceNumber) =>
    `${address}&mobile_no=${known.current.mobileNumber || 0}&reference_no=${referenceNumber}`;

  /** The page has been left, or has given up: the service knows whether it was paid. */
  const settle = async () => {
    if (isSettling) return;
    setSettling(true);
    const end = await settleTopUp({
      requestUrl: withNumbers(failure_redirect_url),
      successUrl: success_redirect_url,
      ...known.current,
    });
    ends[end]();
  };

  const endBill = (isPaid: boolean) =>
    endOnce(() => {
      const { status, isSuccessful, ...bill } = statusInfo ?? {};
      forgetPayment(reference);
      dispatch(setReloadActivities());
      creditChanged();
      openResult({
        eServiceType: eService,
        paymentMode,
        statusInfo: isPaid
          ? { ...bill, status, isSuccessful }
          : { ...bill, status: TRANSACTION_STATUS.FAILURE, isSuccessful: false },
        ttiTimeStart: getCurrentTime(),
      });
      // A bill that wasn't paid can be tried again.
      if (isPaid) dispatch(startPurchase({}));
    });

  const openApp = async (address: string) => {
    if (!(await handOver(address))) return Toast({ message: texts.APP_MISSING, isShort: false });
    endOnce(() => setTimeout(() => openWalletOnTop(navigation), handOverTime));
  };

  const follow = (address: string) => {
    const step = pageStep(kind, address, response);
    const isEnd = step === 'success' || step === 'failure';
    if (step === 'app') openApp(address);
    else if (kind === 'gcash' && isEnd) {
      openProcessing(withNumbers(address, step === 'success' ? undefined : 0));
    } else if (kind === 'ledraBill' && isEnd) endBill(step === 'success');
    else if (isEnd || step === 'processing') ends[step]();
    else if (step === 'paid') hasSeenPayment.current = true;
    else if (step === 'error') {
      setTimeout(openFailure, patience);
      settle();
    }
  };
  /** The ends of a GCash payment aren't opened as pages: the next screen asks there itself. */
  const mayOpen = (address: string) => {
    const step = pageStep(kind, address, response);
    const isKept = step === 'app' || (kind === 'gcash' && (step === 'success' || step === 'failure'));
    if (isKept) follow(address);
    return !isKept;
  };

  const onPressBack = () => {
    if (kind === 'gcash' && hasSeenPayment.current) return openProcessing(withNumbers(failure_redirect_url), true);
    if (kind === 'gcash') return settle();
    endOnce(() => {
      if (isBill) {
        creditChanged();
        Toast({ message: texts.BILL_LEFT_AT_BANK, kind: 'note', isShort: false });
      }
      if (isOneTimeOption && bankInfo) navigation.replace('TopUp', bankForm(bankInfo as TopUpOption));
      else navigation.goBack();
    });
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
        onMessage={(text) => {
          known.current = hearPage(known.current, text);
        }}
        loadingMessage={isSettling ? texts.CLOSING_PAGE : checkout_url ? undefined : fetching}
      />
    </SimpleTemplate>
  );
};

export default BankOTPPage;
