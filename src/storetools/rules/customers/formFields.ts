import { FormFieldType } from '@/contract/eServices';

interface FilledField {
  key?: string | null;
  value?: string | null;
  /** If this is set, the customer book stores the value for the next payment. */
  save_to_suki?: unknown;
}

interface Kept {
  formFields?: readonly FilledField[] | null;
  /** The keys of fields that the customer book stores even if `save_to_suki` isn't set. */
  allowedFormFields?: readonly string[];
  /** The key of the field that identifies the customer at a biller. */
  uniqueIdentifierKey?: string;
}

/** The fields of a payment's form that the customer book stores. The field that identifies the customer comes first. */
export const sukiTransactionsMapToKeyValues = ({
  formFields,
  allowedFormFields = [],
  uniqueIdentifierKey = '',
}: Kept) => {
  const pairs = (formFields ?? [])
    .filter(({ key, save_to_suki }) => save_to_suki || (key && allowedFormFields.includes(key)))
    .map(({ key, value }) => ({ field: key ?? '', value: value ?? '' }));
  const isIdentifier = ({ field }: { field: string }) => field === uniqueIdentifierKey;
  return [...pairs.filter(isIdentifier), ...pairs.filter((pair) => !isIdentifier(pair))];
};

/** The customer's number, if the form has asked for it. */
export const getSukiContactNumberInFormFields = (formFields?: readonly FilledField[] | null) =>
  formFields?.find(({ key }) => key === FormFieldType.END_CONSUMER_PHONE_NUMBER)?.value || null;
