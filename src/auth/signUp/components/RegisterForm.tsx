import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { MobileNumberPrefix, numberStyle } from '@/auth/components/MobileNumberPrefix';
import { MOBILE_NUMBER_KEY, type RegisterField } from '@/auth/signUp/rules/registerScreenTexts';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { focusField } from '@/platform/device/keyboard';
import { ZTFakeTextInput } from '@/ui/fields/ZTFakeTextInput';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { uiTexts } from '@/ui/texts';

interface RegisterFormProps {
  /** The text of each field, by the field's key. */
  inputValues?: Readonly<Record<string, string | undefined>>;
  onInputChange?: (text: string, key: string) => void;
  inputFields?: readonly RegisterField[];
  testID?: string;
  /** An example of a correct mobile number, for the error message. Empty if there is no error. */
  formatError?: string;
  isLoading?: boolean;
}

const doNothing = () => {};

/** The fields for the details of a new owner. */
export const RegisterForm = ({
  inputValues = {},
  onInputChange = doNothing,
  inputFields = [],
  testID = '',
  formatError = '',
  isLoading = false,
}: RegisterFormProps) => {
  const inputs = useRef<(TextInput | null)[]>([]);
  const [focusedIndex, setFocusedIndex] = useState(0);
  const focus = (index: number) => {
    setFocusedIndex(index);
    focusField(inputs.current[index]);
  };

  useEffect(() => {
    if (formatError) focus(inputFields.findIndex(({ key }) => key === MOBILE_NUMBER_KEY));
  }, [formatError]);

  const goOn = (index: number, onNext?: () => void) => () => {
    if (index === inputFields.length - 1) return;
    focus(index + 1);
    onNext?.();
  };

  const renderField = (field: RegisterField, index: number) => {
    const { key, label, placeholder, isOptional, isFakeText, hasLeftComponent, onPress, onNext, ...keyboard } = field;
    const value = inputValues[key] ?? '';
    const isFocused = index === focusedIndex;
    const isWrong = key === MOBILE_NUMBER_KEY && formatError !== '';
    const common = { value, label, placeholder, isRequired: true };
    if (isFakeText) {
      return (
        <ZTFakeTextInput
          key={key}
          {...common}
          isFocused={isFocused}
          bottomLabel={isFocused || value ? '' : uiTexts.REQUIRED}
          onPress={onPress}
          fakeTextInputId={`${testID}-${key}-field`}
        />
      );
    }
    return (
      <ZTTextInput
        key={key}
        {...common}
        {...keyboard}
        ref={(input) => {
          inputs.current[index] = input;
        }}
        autoCapitalize={keyboard.autoCapitalize ?? 'none'}
        autoCorrect={false}
        autoFocus={isFocused}
        editable={!isLoading}
        rightLabel={isOptional ? texts.OPTIONAL : ''}
        leftComponent={hasLeftComponent ? () => <MobileNumberPrefix isDisabled={isLoading} /> : undefined}
        textInputStyles={hasLeftComponent && value !== '' && numberStyle}
        onChangeText={(text) => onInputChange(text, key)}
        hasClearButton
        onClearText={() => onInputChange('', key)}
        onFocus={() => setFocusedIndex(index)}
        onBlur={() => setFocusedIndex(-1)}
        onSubmitEditing={goOn(index, onNext)}
        submitBehavior={index < inputFields.length - 1 ? 'submit' : 'blurAndSubmit'}
        error={isWrong ? texts.mobileFormatErrorText(formatError) : ''}
        isFSMasked
        textInputID={`${testID}-${key}-field`}
      />
    );
  };

  return inputFields.length ? <View>{inputFields.map(renderField)}</View> : null;
};
