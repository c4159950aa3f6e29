import { FormFieldType } from '@/contract/eServices';
import type { FormField } from '@/contract/records/form';
import type { Payee, PaymentInProgress } from '@/contract/records/payment';
import { getShortPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { EWALLET_ERROR_MESSAGES } from '@/eservices/cashIn/texts';
import { fetchBillerAmount } from '@/eservices/rules/billForm';

/**
 * The errors for an amount above the store's balance or outside the wallet's limits. An amount equal to a limit is
 * allowed.
 */
export const amountErrors = (amount: number, { min_amount, max_amount }: Payee, spendable: number) => {
  // Some services send "0.00" for a wallet without a limit.
  const most = toNumber(max_amount);
  const isOutside = amount > 0 && (amount < toNumber(min_amount) || (most > 0 && amount > most));
  return {
    balance: amount > spendable ? EWALLET_ERROR_MESSAGES.NOT_ENOUGH_BALANCE : '',
    range: isOutside
      ? EWALLET_ERROR_MESSAGES.MIN_MAX_INPUT(getShortPesos(min_amount), most > 0 ? getShortPesos(most) : '')
      : '',
  };
};

/** Returns the fields of the form, with `text` as the error under the amount field. */
export const withAmountError = (fields: readonly FormField[], text: string) =>
  fields.map((field) =>
    field.key === FormFieldType.AMOUNT && (field.shownError ?? '') !== text ? { ...field, shownError: text } : field,
  );

/** The purchase with the values of the form. */
export const enteredCashIn = (purchase: PaymentInProgress, formField: readonly FormField[]): PaymentInProgress => {
  const amount = fetchBillerAmount(formField);
  const toAccountId = String(formField.find(({ key }) => key === FormFieldType.TO_ACCOUNT_ID)?.value ?? '');
  return {
    ...purchase,
    formField,
    amount,
    toAccountId,
    inputNumber: toAccountId,
    billingStatus: 1,
    id: String(purchase.selectedMerchant?.wallet_id ?? ''),
    amountInfo: { principalAmount: amount, totalAmount: amount, modeValue: amount, tokaraMinimumAmount: 0 },
  };
};
