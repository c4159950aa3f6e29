import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { signUpTexts } from '@/auth/signUpTexts';
import { MASKED_MOBILE_NUMBER_FORMAT } from '@/contract/mobileNumbers';
import { focusField } from '@/platform/device/keyboard';
import { ZTTextInput, type ZTTextInputProps } from '@/ui/fields/ZTTextInput';
import { MobileNumberPrefix, numberStyle } from './MobileNumberPrefix';

interface MobileNumberFieldProps
  extends Pick<ZTTextInputProps, 'placeholder' | 'pattern' | 'bottomLabel' | 'autoComplete' | 'editable'> {
  label: string;
  /** The number as the field shows it: "917 123 4567". */
  value: string;
  onInputChange: (text: string) => void;
  onSubmit?: () => void;
  error?: string;
  textInputID: string;
}

/** A field for a mobile number, with the country's prefix in front of it. */
export const MobileNumberField = ({
  placeholder = signUpTexts.MOBILE_NUMBER_PLACEHOLDER,
  pattern = MASKED_MOBILE_NUMBER_FORMAT,
  value,
  onInputChange,
  onSubmit,
  ...field
}: MobileNumberFieldProps) => {
  const input = useRef<TextInput>(null);
  // Focus the field again, because the press that led to the error may have closed the keyboard.
  useEffect(() => {
    if (field.error) focusField(input.current);
  }, [field.error]);
  return (
    <ZTTextInput
      {...field}
      ref={input}
      placeholder={placeholder}
      value={value}
      onChangeText={onInputChange}
      pattern={pattern}
      maxLength={pattern.length}
      keyboardType="numeric"
      returnKeyType="done"
      onSubmitEditing={onSubmit}
      submitBehavior="submit"
      leftComponent={() => <MobileNumberPrefix isDisabled={field.editable === false} />}
      textInputStyles={value !== '' && numberStyle}
      hasClearButton
      onClearText={() => onInputChange('')}
      autoFocus
      isFSMasked
    />
  );
};
