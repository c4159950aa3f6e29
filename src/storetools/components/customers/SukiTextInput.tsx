import { useRef } from 'react';
import { type KeyboardTypeOptions, Text, type TextInput } from 'react-native';
import { Zoda } from '@/core/appTexts/customerBook';
import { currencySign } from '@/core/settings/currency';
import { getOnlyNumerals } from '@/core/values/mobileNumbers';
import { toAmountEntry } from '@/core/values/typedAmount';
import { focusField } from '@/platform/device/keyboard';
import { checkField } from '@/storetools/rules/customers/fieldRules';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { type FormControl, useField } from './useForm';

const { amount, mobileNumber } = Zoda.formKeys;

/** Removes what doesn't belong in a field, such as the spaces in a number. */
const toEntry: Readonly<Record<string, (text: string) => string>> = {
  [amount]: toAmountEntry,
  [mobileNumber]: getOnlyNumerals,
};

interface SukiTextInputProps {
  control: FormControl;
  /** The key of the field. Fields for amounts and mobile numbers are recognised by this key. */
  name: string;
  label: string;
  placeholder: string;
  onSubmitEditing?: () => void;
  keyboardType?: KeyboardTypeOptions;
  required?: boolean;
  autoFocus?: boolean;
  testID?: string;
}

/** A text field in the forms of the customer book. */
export const SukiTextInput = ({
  control,
  name,
  label,
  placeholder,
  onSubmitEditing,
  keyboardType = 'default',
  required = false,
  autoFocus = false,
  testID = '',
}: SukiTextInputProps) => {
  const styles = useStyles();
  const input = useRef<TextInput>(null);
  useField(control, name, {
    check: (text) => checkField({ name, label, required }, text),
    focus: () => focusField(input.current),
  });
  const isAmount = name === amount;
  return (
    <ZTTextInput
      ref={input}
      label={label}
      placeholder={placeholder}
      keyboardType={keyboardType}
      maxLength={isAmount ? 12 : undefined}
      autoFocus={autoFocus}
      importantForAutofill="no"
      autoComplete="off"
      value={control.values[name]}
      onChangeText={(text) => control.change(name, toEntry[name]?.(text) ?? text)}
      onBlur={() => control.leave(name)}
      onSubmitEditing={onSubmitEditing}
      submitBehavior={onSubmitEditing ? 'submit' : 'blurAndSubmit'}
      returnKeyType={onSubmitEditing ? 'next' : 'done'}
      leftComponent={isAmount ? () => <Text style={styles.amount}>{currencySign}</Text> : undefined}
      textInputStyles={isAmount && styles.amount}
      error={control.errors[name]}
      isFSMasked
      textInputID={testID}
    />
  );
};

const useStyles = createStyles((theme) => ({
  amount: { ...Typography.boldText, fontSize: 20, color: theme.lightBGHigh },
}));
