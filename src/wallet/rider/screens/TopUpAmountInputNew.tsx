import { useEffect, useRef, useState } from 'react';
import { click_button, view_popup } from '@/analytics/events/popups';
import { confirm_tokara_topup, request_topup } from '@/analytics/events/wallet';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { useRequestTopup } from '@/checkout/requests/useRequestTopup';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { CollectionTerms, PendingTopUp, RiderTopUp, TopUpRequest } from '@/contract/records/topUp';
import { FEE_TYPES, TOPUP_RECHARGE_TYPE } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { useDraft } from '@/core/drafts';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { formatDate } from '@/core/values/dates';
import { isEmpty } from '@/core/values/isEmpty';
import { removeAmountFormat } from '@/core/values/money';
import { type Terms, useTerms } from '@/services/payments/useTerms';
import { tellFailure } from '@/services/requests/tellFailure';
import { Toast, warnIfOffline } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { isTopUpOver } from '@/wallet/requests/settleTopUp';
import { RiderTotals } from '@/wallet/rider/components/RiderTotals';
import {
  changeRiderTopUp,
  getRiderTopUp,
  getScheduledCollectionDates,
  getTermsAfterMissedRider,
} from '@/wallet/rider/requests/riderTopUps';
import { isTooLate } from '@/wallet/rider/rules/dateGroups';
import { currentTerms, judgeRiderAmount, readRiderCode } from '@/wallet/rider/rules/riderAmount';
import { getTopUpRequestData } from '@/wallet/rules/getTopUpRequestData';
import { walletTestIds } from '@/wallet/testIds';
import { AmountForm } from '@/wallet/topUp/components/AmountForm';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const screenName = screenNames.TopUpAmountEnterActivity;
const { SHIPPER_TOPUP, BUTTONS } = walletTestIds;
const { UNPLANNED_TOPUP_STATUS } = UNPLANNED_TOPUP;
const { FAILED, REQUESTED, FAILED_UPDATE } = UNPLANNED_TOPUP_STATUS;

/**
 * Loads the special terms that a store gets if an earlier rider didn't come. Without special terms, the usual terms
 * apply.
 */
const loadSpecialTerms = () => getTermsAfterMissedRider().catch((): CollectionTerms => ({}));

interface DayTerms extends CollectionTerms {
  /** True if it is too late to ask for a rider on that day. */
  isOver?: boolean;
}

const askDay = async (date = '', isWithGoods = true): Promise<DayTerms> => {
  const { visit_dates = [], cutoff_time } = await getScheduledCollectionDates();
  const day = visit_dates.find(
    (one) => formatDate(one.date) === date && Boolean(one.has_scheduled_delivery) === isWithGoods,
  );
  return { ...day, isOver: date !== '' && (!day || isTooLate(date, cutoff_time)) };
};

/** Asks how much cash a rider will collect. The rider comes on a chosen day, or is already in the store. */
const TopUpAmountInputNew = ({ route: { params }, navigation }: ScreenProps<'TopUpAmountInputNew'>) => {
  const { data, rechargeType = {}, chargingType, date, has_scheduled_delivery, fromHome, fromInbox } = params;
  const pending = isEmpty(params.recentTopUpRequest) ? undefined : params.recentTopUpRequest;
  // `data` comes from a rider's QR code. So if there is `data`, the rider is already in the store.
  const isAdHoc = data !== undefined || rechargeType.id === TOPUP_RECHARGE_TYPE.UNPLANNED_TOPUP;
  const code = readRiderCode(data);
  const [amount, setAmount] = useDraft(`rider top-up ${pending?.id ?? date ?? ''}`, '');
  const asked = useTerms<DayTerms>(() => {
    if (isAdHoc) return loadSpecialTerms();
    // A message in the inbox is about one request, which has its own fee and limits.
    return fromInbox && pending ? getRiderTopUp(pending.id, pending) : askDay(date, has_scheduled_delivery);
  });
  // After a rider who didn't come, the special terms apply as they are, even without a fee or a minimum.
  const terms = isAdHoc
    ? { ...currentTerms(rechargeType, chargingType), ...asked.data }
    : currentTerms(rechargeType, chargingType, asked.data);
  const [notice, setNotice] = useState('');
  /**
   * The request that the owner has sent, until its result is known. If the owner sends it again, it keeps its id, so
   * that only one rider comes.
   */
  const open = useRef<TopUpRequest>(undefined);

  useEffect(() => {
    callTTIEvent({ current_screen_name: screenName, startTime: params.startTime });
  }, []);

  useEffect(() => {
    if (pending || !asked.data?.isOver || !navigation.isFocused()) return;
    Toast({ message: texts.DAY_IS_OVER, isShort: false });
    navigation.goBack();
    // Check each new answer, even if `isOver` stays true, because the owner isn't told while another screen is open.
  }, [asked.data]);

  const judged = judgeRiderAmount(amount, terms);
  const feeOf = (pesos: string) => (isAdHoc && code.fee) || judgeRiderAmount(pesos, terms).fee;
  const fee = feeOf(amount);
  const testIdPrefix =
    SHIPPER_TOPUP.PREFIX + (has_scheduled_delivery === false ? SHIPPER_TOPUP.TYPEB : SHIPPER_TOPUP.TYPEA);

  const statusOf = ({ status = '' }: Partial<RiderTopUp>) => {
    if (status in UNPLANNED_TOPUP_STATUS) return status;
    // The service has several words for "accepted". But a change comes too late if the rider already has the cash.
    return pending && isTopUpOver(status) ? FAILED_UPDATE : REQUESTED;
  };
  const openResult = (sent: Partial<PendingTopUp>, answer: Partial<RiderTopUp>) =>
    navigation.replace('TopUpTransactionStatusScreen', {
      data: sent,
      response: {
        ...answer,
        status: statusOf(answer),
        requested_delivery_date: answer.requested_delivery_date || date,
      },
      // Use the amount from the answer, because the answer may be about an earlier request with another amount.
      processing_fee: feeOf(String(answer.amount ?? sent.amount ?? amount)),
      startTime: getCurrentTime(),
      fromHome,
      fromInbox,
      testIdPrefix,
      isUpdate: Boolean(pending),
      isNewFlow: true,
    });
  const refuse = (message: string) => {
    view_popup({ parameters: { popup_name: popUpNames.TKAdHocRequestFailed, current_screen_name: screenName } });
    if (isAdHoc) return setNotice(message);
    if (message) Toast({ message, isShort: false });
    navigation.navigate('TopUpTransactionStatusScreen', {
      transactionStatus: FAILED,
      startTime: getCurrentTime(),
      fromHome,
      fromInbox,
      testIdPrefix,
      primaryButtonText: appStrings.TRY_AGAIN,
      secondaryButtonText: texts.OTHER_WAYS,
      isNewFlow: true,
    });
  };

  const { requestTopup, isRequesting } = useRequestTopup({
    onCompleted: (answer, request) => {
      open.current = undefined;
      request_topup({ parameters: { success: true, current_screen_name: screenName } });
      openResult({ amount: request?.amount }, answer);
    },
    onFailed: ({ text }) => {
      open.current = undefined;
      request_topup({ parameters: { success: false, message: text, current_screen_name: screenName } });
      setNotice('');
      refuse(text);
    },
    onUnknown: () => setNotice(texts.NOT_SURE_RIDER),
  });
  const { pending: isChanging, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const change = async (request: PendingTopUp) => {
    const pesos = removeAmountFormat(amount);
    try {
      const answer = await changeRiderTopUp(request, pesos, fee);
      tellInFront(() => openResult({ ...request, amount: pesos }, { amount: pesos, ...answer }));
    } catch (failure) {
      tellFailure(failure);
    }
  };

  const onSubmit = async (agreed: Terms) => {
    const parameters = { 'Button Name': ButtonNames.SUBMIT_REQUEST, current_screen_name: screenName };
    click_button({ parameters });
    confirm_tokara_topup({ parameters: { current_screen_name: screenName } });
    if (await warnIfOffline(false)) return;
    if (pending) return waitFor('change', () => change(pending));
    const request = getTopUpRequestData({
      requestedAmount: removeAmountFormat(amount),
      requestedDeliveryDate: date,
      extraInfo: code.extraInfo,
      type: isAdHoc ? TOPUP_RECHARGE_TYPE.UNPLANNED_TOPUP : rechargeType.id,
      collectionFee: fee,
      hasScheduledDelivery: has_scheduled_delivery,
      isNewFlow: true,
    }).data;
    if (!request.from_account_id || !request.store_username || code.isIncomplete) {
      return refuse(isAdHoc ? texts.INVALID_DETAILS_IN_QR_CODE : '');
    }
    open.current = { ...request, c_order_id: open.current?.c_order_id ?? request.c_order_id };
    requestTopup({ data: open.current, terms: agreed });
  };

  return (
    <SimpleTemplate headerTitle={texts.CASH_FROM_RIDER} screenName={screenName} showCartButton={false}>
      <AmountForm
        amount={amount}
        onChange={(next) => {
          setAmount(next);
          if (!open.current) setNotice('');
        }}
        maxAmount={terms.maximum_amount}
        error={judged.error}
        message={judged.message}
        notice={notice}
        summary={
          <RiderTotals
            amount={removeAmountFormat(amount)}
            fee={fee}
            isWaived={!fee && (judged.isWaived || terms.fee_type === FEE_TYPES.FREE)}
            rate={terms.fee_value}
            rateType={terms.fee_type}
            testID={testIdPrefix}
          />
        }
        buttonText={texts.SUBMIT_REQUEST}
        asked={asked}
        onSubmit={onSubmit}
        isSending={isRequesting || isChanging !== ''}
        testID={testIdPrefix}
        buttonTestID={testIdPrefix + BUTTONS.SUBMIT_BUTTON}
      />
    </SimpleTemplate>
  );
};

export default TopUpAmountInputNew;
