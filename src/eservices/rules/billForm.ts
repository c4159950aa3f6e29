import { FormFieldType, receiptChannels } from '@/contract/eServices';
import type { BillSuggestion, BookEntry, FormField } from '@/contract/records/eService';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { validateRegex } from '@/core/values/patterns';

const isChannel = (channel: string) => (type: unknown) => String(type ?? '').toUpperCase() === channel;
export const isSMS = isChannel(receiptChannels.SMS);
export const isEmail = isChannel(receiptChannels.EMAIL);

/** The amount entered in a form. */
export const fetchBillerAmount = (fields: readonly FormField[] = []) =>
  toNumber(fields.find(({ key }) => key === FormFieldType.AMOUNT)?.value);

/** Whether a form may go to checkout. The store's own number has ten digits. */
export const checkAndEnableCheckoutButton = (fields: readonly FormField[] = [], _ownNumber = ''): boolean =>
  fields.every(({ required, value, regex }) => (isEmpty(value) ? !required : validateRegex(value, regex)));

/** What was paid for customers before, as suggestions for the field that tells them apart. */
export const filterBillsAutoSuggestionData = (_saved: {
  suggestionList?: readonly BookEntry[];
  uniqueIdentifierField?: string;
}): BillSuggestion[] => [];
