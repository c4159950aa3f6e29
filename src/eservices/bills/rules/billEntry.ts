import { billValidationErrors } from '@/contract/eServiceCodes';
import { FormFieldType } from '@/contract/eServices';
import type { FormField } from '@/contract/records/form';
import type { Payee } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { isImageType } from '@/core/eServices/serviceTests';
import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import { parseJSONObjectString } from '@/core/values/json';
import { formatMobileNumber, PhonePrefix } from '@/core/values/mobileNumbers';
import { billTexts as texts } from '@/eservices/bills/texts';
import { getLabelForDropDown, isADropDown, isAPhoneNumber, withValue } from '@/eservices/rules/billForm';

/** Fills in the form. `text` comes from a scanned code. It is a JSON text with the keys of fields and their values. */
export const fillFromCode = (fields: readonly FormField[], text: string): readonly FormField[] => {
  const decoded = parseJSONObjectString<Record<string, string | number>>(text);
  return fields.map((field) =>
    field.key in decoded ? { ...withValue(field, decoded[field.key]), is_data_fetched: true } : field,
  );
};

const writtenEntry = (field: FormField) => {
  if (typeof field.value === 'boolean') return field.value ? appStrings.YES : appStrings.NO;
  const text = String(field.value ?? '');
  if (isAPhoneNumber(field)) return text && `${PhonePrefix} ${formatMobileNumber(text)}`;
  return isADropDown(field) ? getLabelForDropDown(field) : text;
};

/** The entered values as rows, for the owner to read back to the customer. */
export const entryRows = (fields: readonly FormField[], { short_name = '' }: Payee) =>
  fields
    .filter(({ key, type }) => key !== FormFieldType.AMOUNT && !isImageType(type.toLowerCase()))
    .map((field) => ({
      key: field.key,
      label: field.key === FormFieldType.REFERENCE_NUMBER ? `${short_name} ${field.label}` : (field.label ?? ''),
      value: writtenEntry(field),
    }));

/**
 * The fields that the owner left empty, as a text for events. It has the label of each empty field, and "|" for each
 * filled field.
 */
export const fieldsLeftBlank = (fields: readonly FormField[]) =>
  fields.map(({ label = '', value }) => (isEmpty(value) ? label : '|')).join('');

interface Refusal {
  /** The status from the service, or the HTTP status of its answer. Missing if no answer came. */
  status?: string | number;
  error?: string;
}

/** The title and message that explain why the service refused a bill. */
export const validationProblem = ({ status, error = '' }: Refusal) => {
  if (!status) return { title: envConfig.DEFAULT_ERROR_TITLE, message: envConfig.DEFAULT_ERROR_MESSAGE };
  if (!error) return { title: envConfig.DEFAULT_ERROR_TITLE, message: '' };
  if (status === billValidationErrors.IC_BILLER_ERROR) {
    return { title: texts.BILLER_ERROR_TITLE, message: texts.BILLER_ERROR_MESSAGE };
  }
  if (status === billValidationErrors.IC_ERROR) return { title: texts.GENERIC_ERROR_TITLE, message: error };
  return { title: envConfig.DEFAULT_INTERNET_CONNECTION_TITLE, message: envConfig.DEFAULT_NO_NETWORK_MESSAGE };
};
