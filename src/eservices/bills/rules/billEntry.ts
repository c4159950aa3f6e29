import { billValidationErrors } from '@/contract/eServiceCodes';
import { FormFieldType } from '@/contract/eServices';
import type { FormField } from '@/contract/records/form';
import type { Payee } from '@/contract/records/payment';
import { isImageType } from '@/core/eServices/serviceTests';
import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import { parseJSONObjectString } from '@/core/values/json';
import { formatMobileNumber, PhonePrefix } from '@/core/values/mobileNumbers';
import { billTexts as texts } from '@/eservices/bills/texts';
import { isAPhoneNumber, withValue, writtenEntry } from '@/eservices/rules/billForm';
import type { RestFailure } from '@/services/requests/onRestAPICompleted';
import { wordsIn } from '@/services/requests/requestFailure';

/** Fills in the form. `text` comes from a scanned code. It is a JSON text with the keys of fields and their values. */
export const fillFromCode = (fields: readonly FormField[], text: string): readonly FormField[] => {
  const decoded = parseJSONObjectString<Record<string, string | number>>(text);
  return fields.map((field) =>
    field.key in decoded ? { ...withValue(field, decoded[field.key]), is_data_fetched: true } : field,
  );
};

const shownEntry = (field: FormField) => {
  const text = writtenEntry(field);
  return text && isAPhoneNumber(field) ? `${PhonePrefix} ${formatMobileNumber(text)}` : text;
};

/** The entered values as rows, for the owner to read back to the customer. */
export const entryRows = (fields: readonly FormField[], { short_name = '' }: Payee) =>
  fields
    .filter(({ key, type }) => key !== FormFieldType.AMOUNT && !isImageType(type.toLowerCase()))
    .map((field) => ({
      key: field.key,
      label: [field.key === FormFieldType.REFERENCE_NUMBER && short_name, field.label].filter(Boolean).join(' '),
      value: shownEntry(field),
    }));

/**
 * The fields that the owner left empty, as a text for events. It has the label of each empty field, and "|" for each
 * filled field.
 */
export const fieldsLeftBlank = (fields: readonly FormField[]) =>
  fields.map(({ label = '', value }) => (isEmpty(value) ? label : '|')).join('');

/** The title and message that explain why a bill wasn't accepted. */
export const validationProblem = ({ details, text }: RestFailure) => {
  const { IC_BILLER_ERROR, IC_ERROR } = billValidationErrors;
  if (details.status === IC_BILLER_ERROR) {
    return { title: texts.BILLER_ERROR_TITLE, message: texts.BILLER_ERROR_MESSAGE };
  }
  // With this status, the biller's own words are in `error`.
  if (details.status === IC_ERROR) {
    return { title: texts.GENERIC_ERROR_TITLE, message: wordsIn(details.error) || text };
  }
  return { title: envConfig.DEFAULT_ERROR_TITLE, message: text };
};
