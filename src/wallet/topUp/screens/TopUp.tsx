import { useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { confirm_tokara_topup, enter_tokara_topup_amount, request_topup } from '@/analytics/events/wallet';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { useRequestTopup } from '@/checkout/requests/useRequestTopup';
import { screenNames } from '@/contract/names/screenNames';
import type { ResponseUrls } from '@/contract/records/topUp';
import { appStrings } from '@/core/appStrings';
import { useDraft } from '@/core/drafts';
import type { ScreenProps } from '@/core/feature';
import { dispatch } from '@/core/state/store';
import { getFormattedPesos, removeAmountFormat } from '@/core/values/money';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import { type Terms, useTerms } from '@/services/payments/useTerms';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast, warnIfOffline } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getTopUp } from '@/wallet/requests/topUpList';
import { BANK_STATES } from '@/wallet/rules/bankStates';
import { hasCode } from '@/wallet/rules/qrPhStatus';
import { getTotalAmount } from '@/wallet/rules/topUpAmounts';
import { qrphDataSlice } from '@/wallet/state/qrphDataSlice';
import { topupListSlice } from '@/wallet/state/topupListSlice';
import { walletTestIds } from '@/wallet/testIds';
import { AmountForm } from '@/wallet/topUp/components/AmountForm';
import { ConfirmDetails } from '@/wallet/topUp/components/ConfirmDetails';
import { GCashTopUpQRPhNudge } from '@/wallet/topUp/components/GCashTopUpQRPhNudge';
import { TopUpBottomTexts } from '@/wallet/topUp/components/TopUpBottomTexts';
import { getTopupBanks } from '@/wallet/topUp/requests/topUpBanks';
import { judgeAmount, namesOf, termsOf, topUpRequestOf, withCurrentTerms } from '@/wallet/topUp/rules/topUpForm';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const screenName = screenNames.TopUpTokara;
const { INPUT, BUTTONS } = walletTestIds;

/** Asks for the amount of a top-up that is paid on a web page. */
const TopUp = ({ route: { params }, navigation }: ScreenProps<'TopUp'>) => {
  const { provider, fromMainScreen = false, isOneTimeOption = false, customHeader, extraPaymentSummaryData } = params;
  const { testIdPrefixInput = 'topup', testIdPrefixConfirm = testIdPrefixInput, showDecimal = false } = params;
  const points = useLoadedCoins();
  const hasOwnCode = hasCode(useSelector(qrphDataSlice.selectors.qrStatus));
  const [isNudged, setNudged] = useState(fromMainScreen);
  const [hasNoAnswer, setNoAnswer] = useState(false);
  const sheet = useRef<BottomSheet>(null);

  const banks = useTerms(getTopupBanks, !provider && 'banks');
  const options = useTerms(getTopUp, provider !== undefined && 'options');
  const asked = provider ? options : banks;
  const topUpList = useSelector(topupListSlice.selectors.topUpList);
  const way = useMemo(
    () => withCurrentTerms(params, { topUpList, banks: banks.data }),
    [params, topUpList, banks.data],
  );
  const terms = termsOf(way);
  const { name, account, method } = namesOf(way);
  const [amount, setAmount, setSaved] = useDraft(`top-up ${method}`, '');
  const { error, message, fee } = judgeAmount(way, amount);

  useEffect(() => {
    const { ttiTimeStart: startTime, previousScreenName } = params;
    callTTIEvent({ current_screen_name: screenName, startTime, previousScreenName, topup_option: method });
  }, []);

  const tellFailure = (text?: string) => {
    if (text) Toast({ message: text, isShort: false });
    navigation.navigate('BankStates', {
      type: BANK_STATES.TOPUP_FALIURE,
      fromMainScreen,
      isOneTimeOption,
      ttiTimeStart: getCurrentTime(),
      topUpOption: method,
    });
  };

  const { requestTopup, isRequesting } = useRequestTopup({
    isOnline: true,
    onCompleted: (answer, request) => {
      setNoAnswer(false);
      const response: ResponseUrls = answer;
      request_topup({ parameters: { success: true, current_screen_name: screenName } });
      if (!response.checkout_url && !response.payment_url) return tellFailure();
      setSaved();
      dispatch(setReloadActivities());
      if (response.checkout_url) {
        return navigation.replace('BankOTPScreen', {
          requestedAmount: request?.amount ?? removeAmountFormat(amount),
          serviceFee: request?.processing_fee ?? fee,
          response,
          bank: name,
          paymentMethod: method,
          extraPaymentSummaryData,
          fromMainScreen,
          isOneTimeOption,
          customHeader,
          bankInfo: way.bankInfo,
          ttiTimeStart: getCurrentTime(),
        });
      }
      navigation.navigate('OpenHyperLinkInApp', {
        urlToNavigate: response.payment_url ?? '',
        headerText: texts.TOP_UP_WITH(name),
      });
    },
    onFailed: ({ text }) => {
      setNoAnswer(false);
      request_topup({ parameters: { success: false, current_screen_name: screenName } });
      tellFailure(text);
    },
    onUnknown: () => setNoAnswer(true),
  });

  /** Proves that the fee and the limits had loaded when the owner pressed the button. */
  const agreed = useRef<Terms>(undefined);
  const handleConfirmTopUp = async () => {
    closeBottomSheetByRef(sheet);
    confirm_tokara_topup({ parameters: { Bank: account || name, current_screen_name: screenName } });
    if (await warnIfOffline(false)) return;
    if (agreed.current) requestTopup({ data: topUpRequestOf(way, amount), terms: agreed.current });
  };
  const onSubmit = (terms: Terms) => {
    click_button({ parameters: { 'Button Name': 'Top up', current_screen_name: screenName } });
    agreed.current = terms;
    if (provider) handleConfirmTopUp();
    else showBottomSheetByRef(sheet);
  };
  const onChange = (next: string, isOffered: boolean) => {
    setAmount(next);
    // The owner has started to type, so don't show the offer of a QR code any more.
    setNudged(false);
    enter_tokara_topup_amount({
      parameters: {
        'Amount entered': isOffered ? 0 : next,
        'Preselected amount': isOffered ? next : 0,
        Source: isOffered ? 'BAR' : 'KEYBOARD',
        Bank: account,
        current_screen_name: screenName,
      },
    });
  };

  return (
    <SimpleTemplate
      headerTitle={params.headerText ?? texts.TOP_UP_WITH(name)}
      screenName={screenName}
      showCartButton={false}
    >
      <AmountForm
        amount={amount}
        onChange={onChange}
        error={error}
        message={message}
        notice={hasNoAnswer ? texts.NOT_SURE : ''}
        maxAmount={terms.max_amount}
        errorColor={params.errorColor}
        showDecimals={showDecimal}
        tokara={points === undefined ? undefined : getFormattedPesos(points)}
        summary={
          <TopUpBottomTexts
            amount={removeAmountFormat(amount)}
            serviceFeeCalculated={fee}
            serviceFee={terms.service_fee}
            serviceFeeType={terms.service_fee_type}
            testIdFee={testIdPrefixInput + INPUT.SERVICE_FEE}
            testIdTotal={testIdPrefixInput + INPUT.TOTAL_AMOUNT}
            roundDown
          />
        }
        caption={params.buttonCaption}
        buttonText={params.buttonText ?? appStrings.TOP_UP}
        asked={asked}
        onSubmit={onSubmit}
        isSending={isRequesting}
        testID={testIdPrefixInput}
        buttonTestID={testIdPrefixInput + BUTTONS.CONFIRM_BUTTON}
      />
      <ConfirmDetails
        sheetRef={sheet}
        handleConfirmTopUp={handleConfirmTopUp}
        handlePopUpClose={() => closeBottomSheetByRef(sheet)}
        testIdPrefix={testIdPrefixConfirm}
        paymentInfo={{
          [appStrings.PAYMENT_METHOD_CAPITAL]: method,
          [texts.TOP_UP_AMOUNT]: getTotalAmount(removeAmountFormat(amount)),
          ...(fee > 0 && { [texts.SERVICE_FEE]: getTotalAmount(fee) }),
          [appStrings.TOTAL]: getTotalAmount(removeAmountFormat(amount), fee, true),
        }}
      />
      <GCashTopUpQRPhNudge
        showModal={isNudged && hasOwnCode}
        setShowModal={setNudged}
        screenName={screenName}
        onClosePopUp={() => setNudged(false)}
      />
    </SimpleTemplate>
  );
};

export default TopUp;
