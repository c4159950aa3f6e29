/** One field of a form that a service describes. */
export interface FormField {
  key: string;
  /** A `DynamicViewType`, in any case. */
  type: string;
  label?: string;
  /** Shown in place of `label` by cash-ins and remittances. */
  title?: string;
  value?: string | number | boolean;
  default_value?: string | number | boolean;
  required?: boolean;
  regex?: string;
  /** The mask of what is typed. */
  pattern?: string;
  maxLength?: number;
  max_length?: number;
  editable?: boolean;
  isScannable?: number;
  is_scannable?: boolean;
  /** The service decodes what is scanned, and all of the form is filled with it. */
  scan_api?: boolean;
  errorMessage?: string;
  error?: string;
  message?: string;
  options?: readonly { label: string; value: string }[];
  /** The store's own number is refused. */
  for_same_number_validation?: boolean;
  /** Kept with the customer. */
  save_to_suki?: boolean;
  width?: number;
  height?: number;

  // Added by the app
  /** The value comes from a scanned code. */
  is_data_fetched?: boolean;
  /** What its screen finds wrong with the entry. */
  shownError?: string;
  autoSuggestData?: readonly BillSuggestion[];
}

/** A form as services send it: mostly as a text. */
export interface FormDefinition<Field = FormField> {
  views?: readonly Field[];
}

/** The value of a form's field, under its key. */
export interface FieldValue {
  field: string;
  value: string;
}

/** A bill that was paid for a customer before. */
export interface BillSuggestion {
  /** The customer's account with the biller. */
  key: string;
  fields: readonly FieldValue[];
  searchitemId: string;
}
