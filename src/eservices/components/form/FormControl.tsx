import { memo } from 'react';
import { type StyleProp, type TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { DynamicViewType } from '@/contract/eServices';
import type { BillSuggestion, FormField } from '@/contract/records/form';
import type { Numeric } from '@/contract/records/values';
import { isADate, isTextInput } from '@/eservices/rules/billForm';
import { type DateField, ZTCalendar } from '@/ui/fields/ZTCalendar';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { ImageView } from './ImageView';
import { InputField } from './InputField';
import { RadioButtonGroup } from './RadioButtonGroup';
import { Spinner } from './Spinner';

export interface FormLook {
  billerID?: Numeric;
  screenName?: string;
  provider?: string;
  /** The prefix of the test ids. */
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

export interface FormHandlers {
  /** Called with a field's changed properties. If the app made the change (`isAutomatic`), the focus doesn't move. */
  onDataEntry: (changed: object, position?: number, isAutomatic?: boolean) => void;
  onChecked: (field: FormField, position?: number, isChecked?: boolean) => void;
  setQRData: (text: string, isSuggestion?: boolean, suggestion?: BillSuggestion) => void;
  /**
   * Call it before a scanned code is decoded. It returns a function that fills in the result. Fields that the owner has
   * changed since the call stay as they are.
   */
  awaitQRData: () => (text: string) => void;
  onAmountFocussed: () => void;
  onFocus: (position: number) => void;
  focusNext: (position: number) => void;
  noteInput: (position: number, input: TextInput | null) => void;
  noteOffset: (position: number, offset: number) => void;
}

interface FormControlProps extends FormLook {
  field: FormField;
  position: number;
  isLast: boolean;
  handlers: FormHandlers;
  eServiceType: string;
}

const Control = ({
  field,
  position,
  isLast,
  handlers,
  eServiceType,
  dynamicViewID = '',
  ...look
}: FormControlProps) => {
  const { billerID, screenName, provider } = look;
  const { onDataEntry, setQRData, awaitQRData, onAmountFocussed } = handlers;
  const id = `${dynamicViewID}-${field.type}-${field.label}`;
  const shared = { data: field, position, onDataEntry };
  if (isTextInput(field)) {
    return (
      <InputField
        {...shared}
        billerID={billerID}
        screenName={screenName}
        provider={provider}
        eServiceType={eServiceType}
        setQRData={setQRData}
        awaitQRData={awaitQRData}
        onAmountFocussed={onAmountFocussed}
        ref={(input) => handlers.noteInput(position, input)}
        onFocus={() => handlers.onFocus(position)}
        onSubmitEditing={isLast ? undefined : () => handlers.focusNext(position)}
        inputFieldID={id}
        labelStyles={look.inputFieldLabelStyle}
        textInputStyles={look.inputFieldTextInputStyle}
        contentStyles={look.inputFieldContentStyle}
        containerStyles={look.inputFieldContainerStyle}
        isFSMasked
      />
    );
  }
  if (isADate(field)) return <ZTCalendar {...shared} data={field as unknown as DateField} ztCalendarID={id} />;
  switch (String(field.type ?? '').toLowerCase()) {
    case DynamicViewType.Radio:
      return <RadioButtonGroup {...shared} radioButtonGroupID={id} />;
    case DynamicViewType.Spinner:
      return (
        <Spinner
          {...shared}
          screenName={screenName}
          provider={provider}
          spinnerID={id}
          spinnerContainerStyle={look.spinnerContainerStyle}
          labelStyle={look.spinnerLabelStyle}
          textStyle={look.spinnerTextStyle}
        />
      );
    case DynamicViewType.Checkbox:
      return (
        <ZTCheckbox
          data={field}
          position={position}
          onChecked={handlers.onChecked}
          useValueFromScreen
          ztCheckboxID={id}
        />
      );
    case DynamicViewType.Image:
      return <ImageView data={field} imageID={id} />;
    default:
      return null;
  }
};

/** Draws one field of a form by its type. Fields of unknown types are left out. */
export const FormControl = memo((props: FormControlProps) => (
  <View
    style={props.viewContainerStyle}
    onLayout={({ nativeEvent }) => props.handlers.noteOffset(props.position, nativeEvent.layout.y)}
  >
    <Control {...props} />
  </View>
));
