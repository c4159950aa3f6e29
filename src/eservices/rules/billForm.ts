import { DynamicViewType, FormFieldType, receiptChannels } from '@/contract/eServices';
import { storageKeys } from '@/contract/names/storageKeys';
import type { BookEntry } from '@/contract/records/biller';
import type { BillSuggestion, FormDefinition, FormField } from '@/contract/records/form';
import { appStrings } from '@/core/appStrings';
import { EDIT_MOBILE_NUMBER_MESSAGES } from '@/core/appTexts/security';
import { billerTyes } from '@/core/eServices/eServiceEnums';
import { keyValueStore } from '@/core/keyValueStore';
import { isEmpty } from '@/core/values/isEmpty';
import { parseJSONObjectString } from '@/core/values/json';
import { get10DigitContact, validatePhoneNumbers } from '@/core/values/mobileNumbers';
import { toNumber } from '@/core/values/numbers';
import { validateRegex } from '@/core/values/patterns';
import { toBoolean } from '@/core/values/typeTests';
import { unifyForm } from '@/core/values/unifyForms';
import { formTexts as texts } from '@/eservices/formTexts';
import { isMobileNumber } from './customerNumber';

const isChannel = (channel: string) => (type: unknown) => String(type ?? '').toUpperCase() === channel;
export const isSMS = isChannel(receiptChannels.SMS);
export const isEmail = isChannel(receiptChannels.EMAIL);

export const isVoucherBiller = (category?: string) => category === billerTyes.voucher;

const typeOf = ({ type }: FormField) => String(type ?? '').toLowerCase();
const isOfType =
  (...types: readonly string[]) =>
  (field: FormField) =>
    types.includes(typeOf(field));

const { Text, Number: NumberType, Phone, Spinner, Calendar, DatePicker, Checkbox } = DynamicViewType;
export const isAPhoneNumber = isOfType(Phone);
export const isADropDown = isOfType(Spinner);
const isACheckbox = isOfType(Checkbox);
export const isADate = isOfType(Calendar, DatePicker);
export const isTextInput = isOfType(Text, NumberType, Phone);

/**
 * Fills in a value that the owner hasn't entered, such as one from an earlier bill. Such a value can be the text "false",
 * or a mobile number with its 0.
 */
export const withValue = <Field extends FormField>(field: Field, value: FormField['value']): Field => {
  if (isACheckbox(field)) return { ...field, value: toBoolean(value) };
  if (value && isAPhoneNumber(field)) return { ...field, value: get10DigitContact(String(value)) };
  // A scanned code may end with a blank, which isn't part of the number.
  return { ...field, value: typeof value === 'string' && isTextInput(field) ? value.trim() : value };
};

/** Reads a form, so that the owner can fill it in. All types are in lower case. A field without a type takes a text. */
export const readForm = <Field extends FormField>(
  form: FormDefinition<Field> | string | undefined,
): readonly Field[] => {
  const { views } = parseJSONObjectString<FormDefinition<Field>>(form, unifyForm);
  if (!Array.isArray(views)) return [];
  return (views as readonly Field[]).map((field) => {
    const { label, title, value, default_value } = field;
    return withValue(
      // Some services send only a label, others only a title.
      { ...field, type: typeOf(field) || Text, label: label || title, title: title || label },
      // The payment needs a value for each checkbox, even if nobody has touched it.
      isACheckbox(field) ? (value ?? default_value) : value,
    );
  });
};

/**
 * The label of the chosen entry in a drop-down. Values are compared as texts, because a value from a customer's earlier
 * bill is a text, even if the form has numbers.
 */
export const chosenLabel = ({ options = [], value }: FormField) =>
  value === undefined ? undefined : options.find((option) => String(option.value) === String(value))?.label;

export const getLabelForDropDown = (field: FormField) => chosenLabel(field) ?? String(field.value ?? '');

/** An entry in the words that the owner has seen in the form. */
export const writtenEntry = (field: FormField) => {
  if (typeof field.value === 'boolean') return field.value ? appStrings.YES : appStrings.NO;
  return isADropDown(field) ? getLabelForDropDown(field) : String(field.value ?? '');
};

/** Reads the amount that the owner has entered in a form. */
export const fetchBillerAmount = (fields: readonly FormField[] = []) =>
  toNumber(fields.find(({ key }) => key === FormFieldType.AMOUNT)?.value);

/** The store's own mobile number, without the leading 0. */
export const getOwnNumber = () => String(keyValueStore.get(storageKeys.CONTACT_NO)).replace(/^0/, '');

const isOwnNumber = ({ for_same_number_validation, value }: FormField, ownNumber: string) =>
  Boolean(for_same_number_validation && ownNumber) && get10DigitContact(String(value ?? '')) === ownNumber;

const isFilled = (field: FormField, ownNumber: string) => {
  const { required, value, regex, key } = field;
  if (isEmpty(value)) return !required;
  if (!validateRegex(value, regex)) return false;
  if (!required) return true;
  if (isAPhoneNumber(field)) return isMobileNumber(String(value)) && !isOwnNumber(field, ownNumber);
  return key !== FormFieldType.AMOUNT || toNumber(value) > 0;
};

/** True if the form can be sent. Despite its name, this function changes no button. `ownNumber` has ten digits. */
export const checkAndEnableCheckoutButton = (fields: readonly FormField[] = [], ownNumber = ''): boolean =>
  fields.every((field) => isFilled(field, ownNumber));

/** The text that says what is still missing in a form. */
export const missingHint = (fields: readonly FormField[], ownNumber: string) => {
  if (fields.some(({ required, value }) => required && isEmpty(value))) return texts.FILL_IN_ALL;
  return checkAndEnableCheckoutButton(fields, ownNumber) ? '' : texts.CHECK_ENTRIES;
};

type EntryError = { text: string; isOwnNumber?: boolean } | undefined;

/** The error to show for a field, if its entry is wrong. */
export const entryError = (field: FormField, ownNumber: string): EntryError => {
  const { value, required, regex, label = '', errorMessage, error, message } = field;
  const text = String(value ?? '').trim();
  if (!text) return required ? { text: `${texts.INPUT_ERROR} ${label}` } : undefined;
  const isNumber = isAPhoneNumber(field);
  if (!validateRegex(text, regex)) return { text: errorMessage || error || message || texts.CHECK_ENTRY };
  if (isNumber && isOwnNumber(field, ownNumber)) return { text: texts.OWN_NUMBER_ERROR, isOwnNumber: true };
  if (!isNumber || isMobileNumber(text)) return undefined;
  return {
    text: validatePhoneNumbers(text) ? EDIT_MOBILE_NUMBER_MESSAGES.INVALID_NUMBER_ERROR : texts.NUMBER_TOO_SHORT,
  };
};

/** Fills the form with a customer's earlier payment. A field without an earlier value stays as it is. */
export const fillFromSuggestion = <Field extends FormField>(
  fields: readonly Field[],
  { fields: known = [] }: Partial<BillSuggestion> = {},
): readonly Field[] =>
  fields.map((field) => {
    const value = known.find((entry) => entry.field === field.key)?.value;
    return isEmpty(value) ? field : withValue(field, value);
  });

/** True if the entered account is among the field's suggestions, which come from the customers' book. */
export const isBillsTransactionOnSuggestionList = (fields: readonly FormField[] = [], identifier?: string) => {
  const entered = fields.find(({ key }) => key === identifier);
  return Boolean(
    entered?.autoSuggestData?.some(({ fields: known }) =>
      known.some(({ field, value }) => field === identifier && withValue(entered, value).value === entered.value),
    ),
  );
};

/** Turns earlier payments into suggestions for the field that identifies the customer. */
export const filterBillsAutoSuggestionData = ({
  suggestionList = [],
  uniqueIdentifierField,
}: {
  suggestionList?: readonly BookEntry[];
  uniqueIdentifierField?: string;
}): BillSuggestion[] => {
  const keys = new Set<string>();
  return suggestionList.flatMap(({ key: entry, fields: [first, ...others] = [], suki }) => {
    if (keys.has(entry)) return [];
    keys.add(entry);
    if (!first) return [];
    const fields = [{ ...first, field: uniqueIdentifierField ?? first.field }, ...others];
    const key = fields.find(({ field }) => field === uniqueIdentifierField)?.value;
    return key ? [{ key, fields, searchitemId: suki?.id ?? '' }] : [];
  });
};
