import { FormFieldType } from '@/contract/eServices';
import type { PaymentInProgress } from '@/contract/records/payment';
import type { ProcessingFeeData, RemittancePartnerRecord } from '@/contract/records/remittance';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { validateRegex } from '@/core/values/patterns';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { amountOf, entriesOf, isSent, type Remittance } from './groups';

const { region: regionKey } = ESERVICE_MERCHANT_DATA.finance.REMITTANCE_PROCESSING_FEE_PARAMS;

export interface FeeQuestion {
  partner_id: number;
  amount: string;
  region_id?: string;
}

/** The values on which the fee depends. Returns nothing for a payout, or if there is no valid amount yet. */
export const feeQuestion = (remittance: Remittance): FeeQuestion | undefined => {
  const amount = amountOf(remittance.inputData);
  if (!isSent(remittance) || !toNumber(amount?.value) || !validateRegex(amount?.value, amount?.regex)) return;
  const region = entriesOf(remittance.inputData).find(({ key }) => key === regionKey)?.value;
  return {
    partner_id: remittance.partner.id,
    amount: String(amount?.value),
    ...(region ? { region_id: String(region) } : undefined),
  };
};

export const isFeeField = ({ key }: { key: string }) => key === FormFieldType.AMOUNT || key === regionKey;

/**
 * The sums of a remittance, in pesos. `total` is what the customer pays: the sum that is sent, the partner's fee and
 * the SMS to the receiver.
 */
export const feeDataOf = (
  { amount, region_id }: FeeQuestion,
  fee: number,
  { sms_charges }: RemittancePartnerRecord,
): ProcessingFeeData => ({
  amount: roundNumberToTwoDecimals(amount),
  region_id,
  processingFee: roundNumberToTwoDecimals(fee),
  percentage: (fee / toNumber(amount)) * 100,
  smsFee: toNumber(sms_charges),
  total: roundNumberToTwoDecimals(toNumber(amount) + fee + toNumber(sms_charges)),
});

/** The purchase for a remittance. Its price is everything that the customer pays, including the fees. */
export const confirmedRemittance = (
  remittance: Remittance,
  processingFeeData: ProcessingFeeData,
  purchase: PaymentInProgress = {},
): PaymentInProgress => {
  const { long_name: name, logo_url: image } = remittance.partner;
  const { total } = processingFeeData;
  return {
    ...purchase,
    // The payment screens show this name and image.
    selectedMerchant: { ...remittance, name, image, processingFeeData },
    name,
    sku: name,
    amount: total,
    amountInfo: { principalAmount: total, totalAmount: total, modeValue: total, tokaraMinimumAmount: 0 },
    billingStatus: 1,
  };
};
