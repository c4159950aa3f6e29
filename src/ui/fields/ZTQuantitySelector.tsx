import { memo, useRef, useState } from 'react';
import { type StyleProp, Text, TextInput, type TextStyle, View, type ViewProps } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { useBlurTextInputOnCloseKeyboard } from '@/ui/hooks/useBlurTextInputOnCloseKeyboard';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { uiTexts } from '@/ui/texts';
import { createStyles } from '@/ui/theme/createStyles';

export interface ZTQuantitySelectorProps extends Omit<ViewProps, 'onBlur'> {
  quantity?: number;
  onDecrement?: () => void;
  onIncrement?: () => void;
  disabledDecrement?: boolean;
  disabledIncrement?: boolean;
  /** Lets the user type the quantity. */
  allowKeyboardInput?: boolean;
  /** Called with the new number after each edit of the field. */
  onTextChange?: (quantity: number) => void;
  /** Called when the field loses the focus. It gets `quantity`, not the typed number. */
  onBlur?: (quantity?: number) => void;
  /** The highest number that can be typed. 0 means no limit. */
  maxLimit?: number;
  isDisable?: boolean;
  containerOpacity?: number;
  minusButtonTestId?: string;
  plusButtonTestId?: string;
  customInputTextStyles?: StyleProp<TextStyle>;
}

const asText = (quantity?: number) => String(quantity || 0);

/** A quantity between two buttons, minus and plus. The caller stores it and decides which numbers are allowed. */
export const ZTQuantitySelector = memo(
  ({
    quantity,
    onDecrement,
    onIncrement,
    disabledDecrement = false,
    disabledIncrement = false,
    allowKeyboardInput = false,
    onTextChange,
    onBlur,
    maxLimit = 0,
    isDisable = false,
    containerOpacity,
    minusButtonTestId,
    plusButtonTestId,
    customInputTextStyles,
    ...others
  }: ZTQuantitySelectorProps) => {
    const styles = useStyles();
    const field = useRef<TextInput>(null);
    /** The number that the owner is typing. It goes away when the owner presses plus or minus, or leaves the field. */
    const [typed, setTyped] = useState<string>();
    useBlurTextInputOnCloseKeyboard({ ref: field });

    const accept = (text: string) => {
      // The quantity must be a whole number with at most six digits.
      const isWhole = /^\d{0,6}$/.test(text);
      const accepted = isWhole ? Math.min(Number(text), maxLimit || Infinity) : quantity || 0;
      onTextChange?.(accepted);
      setTyped(String(accepted));
    };

    const button = (isMinus: boolean, isDisabled: boolean, onPress?: () => void, testID?: string) => (
      <ZTButton
        countsEach
        buttonStyles={[styles.button, !isMinus && !isDisabled && styles.plus]}
        onPress={() => {
          setTyped(undefined);
          onPress?.();
        }}
        isDisabled={isDisabled}
        hitSlop={6}
        accessibilityLabel={isMinus ? uiTexts.LESS : uiTexts.MORE}
        buttonTestID={testID}
        iconComponent={
          <FAIcon
            icon={isMinus ? iconNames.MINUS : iconNames.PLUS}
            size={16}
            color={(isDisabled ? styles.disabledIcon : isMinus ? styles.minusIcon : styles.plusIcon).color}
          />
        }
      />
    );

    return (
      <View style={[styles.row, { opacity: containerOpacity }]} {...others}>
        {button(true, disabledDecrement, onDecrement, minusButtonTestId)}
        {allowKeyboardInput ? (
          <TextInput
            ref={field}
            value={typed ?? asText(quantity)}
            onChangeText={accept}
            onBlur={() => {
              // Show `quantity` again, because the caller may have refused the typed number.
              setTyped(undefined);
              onBlur?.(quantity);
            }}
            editable={!isDisable}
            keyboardType="numeric"
            returnKeyType="done"
            selectTextOnFocus
            maxFontSizeMultiplier={1.3}
            accessibilityLabel={uiTexts.QUANTITY}
            style={[styles.field, customInputTextStyles]}
          />
        ) : (
          <View style={styles.cell}>
            <Text style={styles.quantity}>{quantity}</Text>
          </View>
        )}
        {button(false, disabledIncrement, onIncrement, plusButtonTestId)}
      </View>
    );
  },
);

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowEndCenter, flex: 1, marginLeft: 8 },
  button: {
    ...Containers.rowCenterCenter,
    width: 32,
    height: 32,
    borderRadius: 999,
    backgroundColor: theme.highlight,
  },
  plus: { backgroundColor: theme.primaryBase },
  minusIcon: { color: theme.primaryBase },
  plusIcon: { color: theme.colorBGTextHigh },
  disabledIcon: { color: theme.textDisabled },
  cell: { ...Containers.rowCenterCenter, width: 50 },
  quantity: { ...Typography.boldText, fontSize: 14, color: theme.textHigh },
  field: {
    ...Typography.boldText,
    width: 52,
    height: 44,
    marginVertical: -6,
    marginHorizontal: 4,
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontSize: 17,
    textAlign: 'center',
    color: theme.textHigh,
  },
}));
