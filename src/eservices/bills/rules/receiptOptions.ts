import type { ReceiptOption } from '@/contract/records/biller';
import { get10DigitContact } from '@/core/values/mobileNumbers';
import { toNumber } from '@/core/values/numbers';
import { validateRegex } from '@/core/values/patterns';
import { billTexts as texts } from '@/eservices/bills/texts';
import { isEmail, isSMS } from '@/eservices/rules/billForm';

/** The format that a mobile number or an email address must have, and the message for a wrong one. */
export const receiptFormat = ({ comms_type }: ReceiptOption) => {
  if (isSMS(comms_type)) return { regex: '^\\d{10}$', message: texts.VALID_PHONE_ERROR_MESSAGE };
  return isEmail(comms_type) ? { regex: '^.+@.+\\.[A-Za-z]+$', message: texts.VALID_EMAIL_ERROR_MESSAGE } : undefined;
};

/** The message for a wrong number or address. It is empty if nothing is wrong. */
export const receiptError = (option: ReceiptOption) => {
  const format = option.value ? receiptFormat(option) : undefined;
  return format && !validateRegex(option.value, format.regex) ? format.message : '';
};

export const costOf = ({ comms_type, cost, sms_exempt }: ReceiptOption) =>
  isSMS(comms_type) && toNumber(sms_exempt) ? 0 : toNumber(cost);

/**
 * The receipt options when the screen opens. An SMS option starts with the customer's number, if the bill's form had
 * it.
 */
export const openOptions = (options: readonly ReceiptOption[], customerNumber = '') =>
  options
    .filter(({ is_enabled, comms_type }) => is_enabled && comms_type)
    .map((option) => ({
      ...option,
      name: option.name || option.comms_type,
      selected: Boolean(toNumber(option.is_mandatory) || toNumber(option.default)),
      value: isSMS(option.comms_type)
        ? get10DigitContact(String(option.value || customerNumber))
        : (option.value ?? ''),
    }));

/** The ticked receipts, the cost of the SMS, and whether the owner can continue. */
export const chosenReceipts = (options: readonly ReceiptOption[]) => {
  const chosen = options.filter(({ selected }) => selected);
  const sms = chosen.find(({ comms_type }) => isSMS(comms_type));
  return {
    chosen,
    smsFee: sms && !receiptError(sms) ? costOf(sms) : 0,
    // If the biller offers no receipts, nothing has to be chosen.
    isComplete: chosen.every((option) => option.value && !receiptError(option)) && (!options.length || !!chosen.length),
  };
};
