import { memo, useRef } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { reverseFlatMap } from '@/core/values/textHelpers';
import { useTypedKeys } from '@/platform/device/typedKeys';
import { useTheme } from '@/ui/theme/themeContext';
import { KeypadButton, type KeypadButtonStyles } from './KeypadButton';
import { Backspace, backspace, buttons, type KeypadKey, keypadOnScreenButtons } from './keypadButtons';

/** Tells the caller whether a press enters a character, deletes one, or closes the keypad. */
export interface KeypadReport {
  character?: string;
  isDelete?: true;
  closeKeyboard?: true;
}

export interface ZTKeypadProps extends KeypadButtonStyles {
  onKeyPress?: (report: KeypadReport) => void;
  /** Shows only digits, in three columns. Set it for a screen on which the owner enters a code. */
  keypadOnScreen?: boolean;
  hasDecimals?: boolean;
  disabled?: boolean;
  /** Keeps its own height instead of filling its parent. */
  isBottomsheet?: boolean;
  /** Prefix of every key's id. */
  testID?: string;
  customKeyboardStyles?: StyleProp<ViewStyle>;
}

const reportOf = ({ value, done }: KeypadKey): KeypadReport => {
  if (done) return { closeKeyboard: true };
  return value === backspace ? { isDelete: true } : { character: value };
};

/** The app's own number keys. The caller stores the text, and decides how a press changes it. */
export const ZTKeypad = memo(
  ({
    onKeyPress,
    keypadOnScreen = false,
    hasDecimals = false,
    disabled = false,
    isBottomsheet = false,
    testID,
    customKeyboardStyles,
    ...customStyles
  }: ZTKeypadProps) => {
    const { surface } = useTheme();
    const rows = keypadOnScreen ? reverseFlatMap(keypadOnScreenButtons, 3) : reverseFlatMap(buttons(hasDecimals), 4);
    const keypad = useRef<View>(null);
    useTypedKeys(keypad, (typed) => {
      const value = typed === Backspace ? backspace : typed;
      const key = rows.flat().find((one) => (typed === 'Enter' ? one.done : one.value === value));
      if (key && !key.disabled && !disabled) onKeyPress?.(reportOf(key));
    });
    const { height } = useWindowDimensions();
    // On a short phone, the keys are smaller, so that the code above them still fits.
    const minHeight = keypadOnScreen ? Math.max(44, Math.min(60, height / 10.5)) : 44;
    const container = { backgroundColor: surface, paddingHorizontal: 32, paddingTop: 10 };
    return (
      <View ref={keypad} style={[!isBottomsheet && { flex: 1 }, container, customKeyboardStyles]}>
        {rows.map((row, index) => (
          <View key={index} style={[{ flexDirection: 'row', minHeight }, !isBottomsheet && { flex: 1 }]}>
            {row.map((key, column) => (
              <KeypadButton
                key={column}
                {...key}
                {...customStyles}
                disabled={disabled || key.disabled}
                onKeyPress={(pressed) => onKeyPress?.(reportOf(pressed))}
                testID={testID}
              />
            ))}
          </View>
        ))}
      </View>
    );
  },
);
