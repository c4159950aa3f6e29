/** One field of a form that a service describes. */
export interface FormField {
  key: string;
  /** A `DynamicViewType`, in upper or lower case. */
  type: string;
  label?: string;
  /** Cash-ins and remittances show this text in place of `label`. */
  title?: string;
  value?: string | number | boolean;
  default_value?: string | number | boolean;
  required?: boolean;
  regex?: string;
  /** The mask for typed text. */
  pattern?: string;
  maxLength?: number;
  max_length?: number;
  editable?: boolean;
  isScannable?: number;
  is_scannable?: boolean;
  /** True if the service decodes the scanned code. The answer then fills the whole form. */
  scan_api?: boolean;
  errorMessage?: string;
  error?: string;
  message?: string;
  options?: readonly { label: string; value: string }[];
  /** True if the field refuses the store's own phone number. */
  for_same_number_validation?: boolean;
  /** True if the value is saved with the customer. */
  save_to_suki?: boolean;
  width?: number;
  height?: number;

  // Added by the app
  /** True if the service has read the value from a scanned code. */
  is_data_fetched?: boolean;
  /** An error that the screen has found, such as an amount above the balance. The field shows it below the value. */
  shownError?: string;
  autoSuggestData?: readonly BillSuggestion[];
}

/** A form as a service sends it. Most services send it as a JSON text. */
export interface FormDefinition<Field = FormField> {
  views?: readonly Field[];
}

/** A form field that was filled in. `field` is the key of the form field. */
export interface FieldValue {
  field: string;
  value: string;
}

/** A bill that was paid for a customer before. */
export interface BillSuggestion {
  /** The customer's account number at the biller. */
  key: string;
  fields: readonly FieldValue[];
  searchitemId: string;
}
