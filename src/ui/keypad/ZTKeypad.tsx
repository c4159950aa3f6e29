import { memo } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { reverseFlatMap } from '@/core/values/textHelpers';
import { useTheme } from '@/ui/theme/themeContext';
import { KeypadButton, type KeypadButtonStyles } from './KeypadButton';
import { backspace, buttons, type KeypadKey, keypadOnScreenButtons } from './keypadButtons';

/** One press: a character, an erasure or the wish to close. */
export interface KeypadReport {
  character?: string;
  isDelete?: true;
  closeKeyboard?: true;
}

export interface ZTKeypadProps extends KeypadButtonStyles {
  onKeyPress?: (report: KeypadReport) => void;
  /** Three columns without signs, for a code on a screen of its own. */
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

/** The app's own number keys. The owner keeps the text and decides what a press does to it. */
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
    const { height } = useWindowDimensions();
    // A short phone needs the room for the digits above the keys.
    const minHeight = keypadOnScreen ? Math.max(44, Math.min(60, height / 10.5)) : 44;
    const container = { backgroundColor: surface, paddingHorizontal: 32, paddingTop: 10 };
    return (
      <View style={[!isBottomsheet && { flex: 1 }, container, customKeyboardStyles]}>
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
