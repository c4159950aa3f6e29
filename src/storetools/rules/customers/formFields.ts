import { FormFieldType } from '@/contract/eServices';

interface FilledField {
  key?: string | null;
  value?: string | null;
  /** The customer book keeps it for the next payment. */
  save_to_suki?: unknown;
}

interface Kept {
  formFields?: readonly FilledField[] | null;
  /** Keys that are kept whatever the form says. */
  allowedFormFields?: readonly string[];
  /** The field by which a biller knows the customer. */
  uniqueIdentifierKey?: string;
}

/** What the customer book keeps of a payment's form: first the field by which the customer is known. */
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
