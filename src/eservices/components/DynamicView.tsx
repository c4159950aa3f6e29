import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { BillSuggestion, FormField } from '@/contract/records/eService';
import type { Numeric } from '@/contract/records/values';

export interface DynamicViewProps<Field extends FormField = FormField> {
  /** A new list takes the place of what was typed. */
  formFields: readonly Field[];
  /** After every entry: whether the form is complete, all of its fields, and the place of the one that changed. */
  onDataFilled: (isComplete: boolean, formFields: readonly Field[], position: number) => void;
  /** Fills the form from a scanned code, or from a customer's earlier bill. */
  setQRData?: (text: string, isSuggestion?: boolean, suggestion?: BillSuggestion) => void;
  billerID?: Numeric;
  /** Takes over the checkboxes. */
  onChecked?: (field: Field, position: number, isChecked?: boolean) => void;
  onAmountFocussed?: () => void;
  onScrollViewOffset?: (offset: number) => void;
  screenName?: string;
  provider?: string;
  editValue?: boolean;
  /** Test ids begin with it. */
  dynamicViewID?: string;
  viewContainerStyle?: StyleProp<ViewStyle>;
  inputFieldLabelStyle?: StyleProp<TextStyle>;
  inputFieldTextInputStyle?: StyleProp<TextStyle>;
  inputFieldContentStyle?: StyleProp<ViewStyle>;
  inputFieldContainerStyle?: StyleProp<ViewStyle>;
  spinnerContainerStyle?: StyleProp<ViewStyle>;
  spinnerLabelStyle?: StyleProp<TextStyle>;
  spinnerTextStyle?: StyleProp<TextStyle>;
}

/** A form as a service describes it. */
export const DynamicView = <Field extends FormField>(_props: DynamicViewProps<Field>) => null;
