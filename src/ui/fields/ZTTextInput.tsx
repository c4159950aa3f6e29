import { type ReactElement, type Ref, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { focusField } from '@/platform/device/keyboard';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { useOwnRef } from '@/ui/hooks/useOwnRef';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { type FieldCaptions, FieldFrame } from './FieldFrame';
import { fieldText } from './fieldText';
import { useMaskedText } from './useMaskedText';
import { useTouched } from './useTouched';

export interface ZTTextInputProps extends FieldCaptions, Omit<TextInputProps, 'onFocus' | 'onBlur' | 'testID'> {
  ref?: Ref<TextInput>;
  /** Makes the field look as if it had the focus. */
  isFocused?: boolean;
  isRequired?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Shows a button that clears the text. `onClearText` then has to set `value` to ''. */
  hasClearButton?: boolean;
  onClearText?: () => void;
  leftComponent?: () => ReactElement | null;
  rightComponent?: () => ReactElement | null;
  /** A mask such as "999 999 9999". Each "9" takes one digit. `onChangeText` gets the text with its spaces. */
  pattern?: string;
  /** True if the mask is for an account number. Otherwise, a 0 or 63 before a mobile number is removed. */
  isAccount?: boolean;
  /** An error, shown under the field until the caller clears it. */
  error?: string;
  /** The icon beside the error; '' shows none. */
  errorIcon?: string;
  /** Hides the value in session recordings. Fields with `secureTextEntry` are always hidden. */
  isFSMasked?: boolean;
  textInputStyles?: StyleProp<TextStyle>;
  textInputID?: string;
}

/** The text field of all forms. The caller stores the value. */
export const ZTTextInput = ({
  ref,
  value,
  onChangeText,
  label,
  rightLabel,
  bottomLabel,
  placeholder,
  containerStyles,
  contentStyles,
  wrapperStyles,
  labelStyles,
  rightLabelStyles,
  bottomLabelStyles,
  textInputStyles,
  isFocused = false,
  isRequired = false,
  onFocus,
  onBlur,
  editable = true,
  hasClearButton = false,
  onClearText,
  leftComponent,
  rightComponent,
  pattern,
  isAccount,
  maxLength,
  // A mask takes only digits, and some Android keyboards with letters would write each digit twice.
  keyboardType = pattern ? 'number-pad' : undefined,
  error,
  errorIcon,
  isFSMasked = false,
  textInputID,
  style,
  ...others
}: ZTTextInputProps) => {
  const styles = useStyles();
  const input = useOwnRef(ref);
  const [hasFocus, setFocus] = useState(false);
  const masked = useMaskedText({ input, mask: pattern, isAccount, value: value ?? '', onChangeText });
  const isInUse = isFocused || hasFocus;
  const isTouched = useTouched(isInUse || Boolean(value));

  return (
    <FieldFrame
      label={label}
      rightLabel={rightLabel}
      bottomLabel={bottomLabel}
      containerStyles={containerStyles}
      contentStyles={contentStyles}
      wrapperStyles={wrapperStyles}
      labelStyles={labelStyles}
      rightLabelStyles={rightLabelStyles}
      bottomLabelStyles={bottomLabelStyles}
      error={error}
      errorIcon={errorIcon}
      isInUse={isInUse}
      isTouched={isTouched}
      isMissing={isRequired && isTouched && !isInUse && value === ''}
      isDisabled={!editable}
      partsID={textInputID}
    >
      {leftComponent?.()}
      <TextInput
        ref={input}
        accessibilityLabel={label || placeholder}
        placeholder={placeholder}
        placeholderTextColor={editable ? styles.placeholder.color : styles.disabled.color}
        selectionColor={styles.cursor.color}
        cursorColor={styles.cursor.color}
        underlineColorAndroid="transparent"
        keyboardType={keyboardType}
        {...others}
        {...(value === undefined ? { onChangeText } : masked)}
        // The mask already limits the digits. `maxLength` would cut a pasted number such as "+63 917…" too early.
        maxLength={pattern ? undefined : maxLength}
        editable={editable}
        onFocus={() => {
          setFocus(true);
          onFocus?.();
        }}
        onBlur={() => {
          setFocus(false);
          onBlur?.();
        }}
        style={[styles.text, styles.input, !editable && styles.disabled, textInputStyles, style]}
        {...getFullStoryClass(isFSMasked || others.secureTextEntry)}
        {...getID(textInputID)}
      />
      {hasClearButton && value && editable ? (
        <TouchableOpacity
          style={styles.clear}
          onPress={() => {
            onClearText?.();
            focusField(input.current);
          }}
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLEAR}
          {...getID(`${textInputID ?? ''}-clear-btn`)}
        >
          <FAIcon icon={iconNames.CIRCLE_XMARK} size={20} color={styles.placeholder.color} />
        </TouchableOpacity>
      ) : null}
      {rightComponent?.()}
    </FieldFrame>
  );
};

const useStyles = createStyles((theme) => ({
  ...fieldText(theme),
  input: { flex: 1, minWidth: 0, minHeight: 56, padding: 0 },
  clear: { width: 44, height: 44, marginHorizontal: -12, alignItems: 'center', justifyContent: 'center' },
}));
