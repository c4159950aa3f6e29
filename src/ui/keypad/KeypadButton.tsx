import { useRef } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { appStrings } from '@/core/appStrings';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { testIdSuffixes } from '@/ui/testIds';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { backspace, type KeypadKey } from './keypadButtons';

export interface KeypadButtonStyles {
  customButtonPrimaryStyles?: StyleProp<ViewStyle>;
  /** The style of the backspace key. All other keys use `customButtonPrimaryStyles`. */
  customButtonSecondaryStyles?: StyleProp<ViewStyle>;
  customTextPrimaryStyles?: StyleProp<TextStyle>;
  customTextSecondaryStyles?: StyleProp<TextStyle>;
}

interface KeypadButtonProps extends Partial<KeypadKey>, KeypadButtonStyles {
  onKeyPress?: (key: KeypadKey) => void;
  testID?: string;
}

const words: Readonly<Record<string, string>> = testIdSuffixes.ZT_KEYPAD.MAPPED_IDS_TO_LABELS;
/** A press within this many milliseconds after a touch is ignored, because the key has already reacted to the touch. */
const echo = 500;

export const KeypadButton = ({
  value = '',
  done = false,
  disabled = false,
  onKeyPress,
  testID = '',
  customButtonPrimaryStyles,
  customButtonSecondaryStyles,
  customTextPrimaryStyles,
  customTextSecondaryStyles,
}: KeypadButtonProps) => {
  const styles = useStyles();
  const touch = useRef({ isDown: false, at: 0 });
  if (!value && !done) return <View style={styles.cell} />;

  const report = () => {
    if (!disabled) onKeyPress?.({ value, done });
  };
  const noteTouch = (isDown: boolean) => {
    touch.current = { isDown, at: Date.now() };
  };
  const isErase = value === backspace;
  const textStyles = StyleSheet.flatten([styles.text, isErase ? customTextSecondaryStyles : customTextPrimaryStyles]);
  return (
    // Keys react when the finger touches them, because the system reports a press later. If another finger is on the
    // screen, the system reports no press at all.
    <View
      style={styles.cell}
      onTouchStart={() => {
        noteTouch(true);
        report();
      }}
      onTouchEnd={(event) => {
        noteTouch(false);
        // After a touch, a browser also sends a click. Prevent it, because it could hit a button of the next screen.
        event.preventDefault();
      }}
      onTouchCancel={() => noteTouch(false)}
    >
      <ZTButton
        countsEach
        buttonStyles={styles.button}
        activeOpacity={0.3}
        isDisabled={disabled}
        // This handles presses without a touch, from a mouse or a screen reader.
        onPress={() => {
          if (!touch.current.isDown && Date.now() - touch.current.at > echo) report();
        }}
        accessibilityLabel={done ? appStrings.DONE : isErase ? uiTexts.ERASE : value}
        buttonTestID={testID + (words[value] ?? value)}
      >
        <View style={[styles.face, isErase ? customButtonSecondaryStyles : customButtonPrimaryStyles]}>
          {done ? (
            <View style={styles.done}>
              <Svg width={19} height={12} viewBox="0 0 19 12">
                <Path
                  d="M6 2L2 6.5l4 4M2 6.5h15V1.5"
                  fill="none"
                  stroke={styles.arrow.color}
                  strokeWidth={1.75}
                  strokeLinecap="round"
                  strokeLinejoin="round"
                />
              </Svg>
            </View>
          ) : isErase ? (
            <FAIcon icon="backspace" size={textStyles.fontSize} color={textStyles.color} />
          ) : (
            // The digits don't grow with the phone's text size, because the keys have no more room.
            <Text
              style={[textStyles, disabled && styles.disabled]}
              numberOfLines={1}
              adjustsFontSizeToFit
              allowFontScaling={false}
            >
              {value}
            </Text>
          )}
        </View>
      </ZTButton>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  cell: { flex: 1 },
  button: { ...Containers.columnCenterCenter, flex: 1, opacity: 1 },
  face: { ...Containers.rowCenterCenter, width: '100%', paddingVertical: 2 },
  text: {
    ...Typography.regularText,
    width: '100%',
    fontSize: 28,
    textAlign: 'center',
    color: theme.textHigh,
  },
  disabled: { color: theme.textDisabled },
  done: {
    ...Containers.columnCenterCenter,
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: theme.primaryBase,
  },
  arrow: { color: theme.background },
}));
