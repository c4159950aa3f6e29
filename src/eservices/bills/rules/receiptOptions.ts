import type { ReceiptOption } from '@/contract/records/biller';
import { removeFormatForMobileNumber } from '@/core/values/mobileNumbers';
import { toNumber } from '@/core/values/numbers';
import { validateRegex } from '@/core/values/patterns';
import { billTexts as texts } from '@/eservices/bills/texts';
import { isEmail, isSMS } from '@/eservices/rules/billForm';

/** How a number or an address has to look, and what is said of one that doesn't. */
export const receiptFormat = ({ comms_type }: ReceiptOption) => {
  if (isSMS(comms_type)) return { regex: '^\\d{10}$', message: texts.VALID_PHONE_ERROR_MESSAGE };
  return isEmail(comms_type) ? { regex: '^.+@.+\\.[A-Za-z]+$', message: texts.VALID_EMAIL_ERROR_MESSAGE } : undefined;
};

/** What is wrong with where a receipt is to go. */
export const receiptError = (option: ReceiptOption) => {
  const format = option.value ? receiptFormat(option) : undefined;
  return format && !validateRegex(option.value, format.regex) ? format.message : '';
};

export const costOf = ({ comms_type, cost, sms_exempt }: ReceiptOption) =>
  isSMS(comms_type) && toNumber(sms_exempt) ? 0 : toNumber(cost);

/** The options as the screen begins with them. The customer's number, if the form has asked for it, needn't be typed again. */
export const openOptions = (options: readonly ReceiptOption[], customerNumber = '') =>
  options
    .filter(({ is_enabled, comms_type }) => is_enabled && comms_type)
    .map((option) => ({
      ...option,
      name: option.name || option.comms_type,
      selected: Boolean(toNumber(option.is_mandatory) || toNumber(option.default)),
      value: option.value || (isSMS(option.comms_type) ? removeFormatForMobileNumber(customerNumber) : ''),
    }));

/** Which receipts go out, what their messages cost, and whether that is all right. */
export const chosenReceipts = (options: readonly ReceiptOption[]) => {
  const chosen = options.filter(({ selected }) => selected);
  const sms = chosen.find(({ comms_type }) => isSMS(comms_type));
  return {
    chosen,
    smsFee: sms && !receiptError(sms) ? costOf(sms) : 0,
    // Where the biller sends none, there is nothing to choose.
    isComplete: chosen.every((option) => option.value && !receiptError(option)) && (!options.length || !!chosen.length),
  };
};
