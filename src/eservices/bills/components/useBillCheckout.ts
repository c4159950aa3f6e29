import { useRef, useState } from 'react';
import { submit_form } from '@/analytics/events/eservices';
import { getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { FormFieldType, receiptChannels } from '@/contract/eServices';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { FormField } from '@/contract/records/form';
import type { Payee, PaymentInProgress } from '@/contract/records/payment';
import { isBrivoBillerType } from '@/core/eServices/serviceTests';
import { generateOrderId } from '@/core/generateOrderId';
import { keyValueStore } from '@/core/keyValueStore';
import type { Navigation } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { validationProblem } from '@/eservices/bills/rules/billEntry';
import { billSums, confirmedBill, ownSmsFee } from '@/eservices/bills/rules/billSums';
import { billTexts as texts } from '@/eservices/bills/texts';
import { useSpendable } from '@/eservices/requests/useSpendable';
import { isBillsTransactionOnSuggestionList, isVoucherBiller } from '@/eservices/rules/billForm';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { useRestAPIs } from '@/services/requests/useRestAPIs';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { logCheckoutEvent, logClickPopUpButtonEvent, reportConfirmSheet, reportTooFewCoins } from './billEvents';

const { API_BASE_URL, ENDPOINTS } = ESERVICE_MERCHANT_DATA.billers;
const { END_CONSUMER_PHONE_NUMBER } = FormFieldType;

interface Problem {
  title: string;
  message: string;
}

/** What the payment needs from the biller's check of the bill. */
type Checked = Pick<Payee, 'client_id' | 'validation_token'>;

const createValidationJSONObject = (client_id: string, biller: Payee, fields: readonly FormField[]) => ({
  account_id: keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID),
  biller_id: biller.id,
  client_id,
  pass_on_cost: biller.pass_on_cost,
  ...Object.fromEntries(fields.map(({ key, value }) => [key, value])),
});

/**
 * Leads from a filled form to the payment. It checks the balance, lets the biller check the bill, and then opens the
 * next screen.
 */
export const useBillCheckout = (purchase: PaymentInProgress, fields: readonly FormField[], navigation: Navigation) => {
  const { selectedMerchant: biller = {}, eService, category } = purchase;
  const spendable = useSpendable(eService);
  const { postData } = useRestAPIs<{ validation_token?: string } | null>();
  const { pending, waitFor, leave } = usePending();
  const sheet = useRef<BottomSheet>(null);
  const [problem, setProblem] = useState<Problem>();
  const [isShort, setShort] = useState(false);
  const isVoucher = isVoucherBiller(category);
  const sums = billSums(biller, fields, ownSmsFee(biller));

  const entered = (checked: Checked): PaymentInProgress => {
    const views = fields.map(({ autoSuggestData, ...field }) => field);
    return {
      ...purchase,
      // The service knows the checked bill by this id, so the payment gets the same one.
      reference: checked.client_id,
      selectedMerchant: { ...biller, form_fields: { views }, ...checked },
      provider: biller.name,
      isSukiTransactionSaved: isBillsTransactionOnSuggestionList(fields, biller.unique_identifier_field),
    };
  };
  const lastCheck = useRef<Checked>({});

  const goOn = (checked: Checked = {}) => {
    lastCheck.current = checked;
    logCheckoutEvent(biller, fields);
    dispatch(startPurchase(entered(checked)));
    if (!isVoucher && !isBrivoBillerType(biller.biller_type)) {
      return navigation.navigate('BillsSendReceipt', { ttiTimeStart: getCurrentTime() });
    }
    reportConfirmSheet(biller);
    showBottomSheetByRef(sheet);
  };

  /** Asks the biller to check the bill before it is paid. */
  const validate = async (isAwaited: () => boolean) => {
    const client_id = generateOrderId();
    const { data: answer, error } = await postData({
      baseURL: API_BASE_URL,
      path: ENDPOINTS.POST_VALIDATE_PAYMENT,
      data: createValidationJSONObject(client_id, biller, fields),
    });
    if (!isAwaited()) return;
    if (!error) return goOn({ client_id, validation_token: answer?.validation_token });
    setProblem(validationProblem(error));
  };

  const checkOut = () => {
    if (sums.bill > spendable) {
      reportTooFewCoins();
      return setShort(true);
    }
    if (biller.pre_paid_validation === 1) waitFor(texts.CHECKING_BILL, validate);
    else goOn();
  };

  const confirm = () => {
    closeBottomSheetByRef(sheet);
    const value = String(fields.find(({ key }) => key === END_CONSUMER_PHONE_NUMBER)?.value ?? '');
    const input_type = fields.map(({ key, type }) => ({ key, type }));
    submit_form({ parameters: { sku_name: biller.short_name, input_type } });
    logClickPopUpButtonEvent(biller, ButtonNames.CONFIRM, 'PRIMARY');
    const sms = { comms_type: receiptChannels.SMS, cost: String(sums.smsFee), value };
    dispatch(startPurchase(confirmedBill(entered(lastCheck.current), sums, [sms])));
    setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
    navigation.navigate('PaymentDetailsStack', { screen: 'PaymentDetails' });
  };
  const edit = () => {
    logClickPopUpButtonEvent(biller, ButtonNames.EDIT_DETAILS, 'SECONDARY');
    closeBottomSheetByRef(sheet);
  };

  return {
    sheet,
    sums,
    isVoucher,
    pending,
    leave,
    problem,
    isShort,
    checkOut,
    confirm,
    edit,
    tell: setProblem,
    closeShort: () => setShort(false),
  };
};
