import { FormFieldType } from '@/contract/eServices';
import { storageKeys } from '@/contract/names/storageKeys';
import type { FormField } from '@/contract/records/form';
import type { PaymentInProgress } from '@/contract/records/payment';
import type { RemittanceRequest } from '@/contract/records/remittance';
import { eServiceTypes } from '@/contract/settings';
import { checkAmountDue } from '@/core/eServices/calculateTotalAmount';
import { isRewardDisocuntType } from '@/core/eServices/serviceTests';
import { keyValueStore } from '@/core/keyValueStore';
import { isEmpty } from '@/core/values/isEmpty';
import { prefixMobileNumberWith0 } from '@/core/values/mobileNumbers';
import { toNumber } from '@/core/values/numbers';
import { toBoolean } from '@/core/values/typeTests';
import type { ByService } from '@/eservices/state/eServicesDataSlice';
import { readForm } from './billForm';
import { ESERVICE_MERCHANT_DATA } from './eServiceMerchantData';
import { paymentModes } from './summaries';

interface RequestOf {
  /** The purchase. Its `reference` is made when the owner confirms, not by `getTransactionRequestObject`. */
  selectedLoadData: PaymentInProgress;
  eServiceType: string;
  creditAmount?: number;
  isLedra?: boolean;
  deviceIntelligence?: unknown;
}

type Body = Readonly<Record<string, unknown>>;

const { AMOUNT, TO_ACCOUNT_ID } = FormFieldType;

const valuesOf = (fields: readonly FormField[]) => Object.fromEntries(fields.map(({ key, value }) => [key, value]));

const accountId = () => keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);

/** The confirmed price minus the discount of a coupon. */
const amountOf = ({ amount, amountInfo, promoInfo }: PaymentInProgress) => {
  const discount = isRewardDisocuntType(promoInfo?.reward_type) ? toNumber(promoInfo?.discount) : 0;
  return checkAmountDue(toNumber(amountInfo?.principalAmount ?? amount) - discount);
};

const loadBody = (purchase: PaymentInProgress): Body => {
  const { reference, selectedMerchant: provider, inputNumber = '', sku_id, toAccountId } = purchase;
  const isMobile = toBoolean(provider?.is_mobile_number ?? true);
  return {
    order_id: reference,
    account_id: accountId(),
    store_id: keyValueStore.get(storageKeys.FMCG_STORE_ID),
    provider: provider?.key,
    sku_id,
    phone_number: isMobile ? prefixMobileNumberWith0(inputNumber) : toAccountId || inputNumber,
    amount: amountOf(purchase),
  };
};

const cashInBody = (purchase: PaymentInProgress): Body => {
  const others = purchase.formField?.filter(({ key }) => key !== TO_ACCOUNT_ID && key !== AMOUNT);
  return {
    order_id: purchase.reference,
    transaction_id: purchase.reference,
    from_account_id: accountId(),
    wallet_id: purchase.selectedMerchant?.wallet_id ?? purchase.id,
    to_account_id: purchase.toAccountId,
    // A coupon lowers what the store pays, but the customer gets the full amount.
    amount: toNumber(purchase.amountInfo?.principalAmount),
    // Most e-wallets ask for nothing else.
    fields: others?.length ? valuesOf(others) : undefined,
  };
};

/** The request for a WiFi code. It has no price, because the service calculates the price itself. */
const digitalBody = ({ selectedMerchant: provider, inputNumber, sku }: PaymentInProgress): Body => ({
  storeId: keyValueStore.get(storageKeys.FMCG_STORE_ID),
  product: 'coupons',
  payload: {
    sku,
    phone: inputNumber ? prefixMobileNumberWith0(inputNumber) : undefined,
    provider: provider?.key ?? provider?.id,
  },
});

const billBody = ({ reference, selectedMerchant: biller = {}, amountInfo }: PaymentInProgress): Body => ({
  client_id: reference,
  account_id: accountId(),
  biller_id: biller.id,
  amount: toNumber(biller.billerAmount ?? amountInfo?.principalAmount),
  pass_on_cost: toNumber(biller.billerFee),
  sms_fee: toNumber(biller.smsFee),
  comms_options: biller.comms_options ?? [],
  fields: valuesOf(readForm(biller.form_fields)),
  validation_token: biller.validation_token,
});

const creditBillBody = ({ reference, selectedMerchant: bill = {}, amountInfo }: PaymentInProgress): Body => ({
  account_id: accountId(),
  ...(bill.providerId === undefined
    ? { client_order_id: reference }
    : {
        reference_id: reference,
        provider_id: bill.providerId,
        source_id: bill.sourceId,
        provider_payload: bill.providerPayload,
        payment_type: bill.paymentType,
      }),
  bill_id: bill.billId,
  credit_transaction_ids: bill.transactionIds,
  amount: toNumber(amountInfo?.totalAmount),
});

/** The remittance service has its own names for the payment codes. */
const remittanceModes: Readonly<Record<string, string>> = {
  PMORA: ESERVICE_MERCHANT_DATA.finance.REMITTANCE_PAYMENT_OPTIONS.TOKARA,
  VLORA: ESERVICE_MERCHANT_DATA.finance.REMITTANCE_PAYMENT_OPTIONS.VELORA,
};

const remittanceRequest = (purchase: PaymentInProgress, code: string | undefined): Partial<RemittanceRequest> => {
  const { inputData, partner, receiveCode, flow, processingFeeData } = purchase.selectedMerchant ?? {};
  return { data: inputData, partner, receiveCode, flow, paymentMode: remittanceModes[code ?? ''], processingFeeData };
};

const bodies: ByService<(purchase: PaymentInProgress) => Body> = {
  [eServiceTypes.DB_TELCO]: loadBody,
  [eServiceTypes.DB_WALLETS]: cashInBody,
  [eServiceTypes.DB_BILLERS]: billBody,
  [eServiceTypes.DB_DIGITAL]: digitalBody,
  [eServiceTypes.DB_LEDRA]: creditBillBody,
};

/** The request body for a payment. For a remittance, `getFormData` later makes the real body from it. */
export const getTransactionRequestObject = ({
  selectedLoadData,
  eServiceType,
  creditAmount,
  isLedra = false,
  deviceIntelligence,
}: RequestOf): Body => {
  const { selectedPayment, selectedCreditOption, promoInfo } = selectedLoadData;
  const code = paymentModes[selectedPayment?.mode ?? ''];
  if (eServiceType === eServiceTypes.DB_FINANCE) return { ...remittanceRequest(selectedLoadData, code) };
  const hasCoupon = eServiceType !== eServiceTypes.DB_LEDRA && !isEmpty(promoInfo?.couponCodes);
  return {
    ...bodies[eServiceType]?.(selectedLoadData),
    payment_mode: code,
    device_intelligence: deviceIntelligence,
    ...(isLedra && {
      credit_amount: creditAmount,
      credit_service_option_id: selectedCreditOption?.credit_service_option_id,
    }),
    ...(hasCoupon && { coupon_code: promoInfo?.couponCodes?.[0], coupon_session_id: promoInfo?.sessionId }),
  };
};
