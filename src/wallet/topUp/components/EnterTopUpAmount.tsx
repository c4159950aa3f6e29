import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { currencySign } from '@/core/settings/currency';
import { isEmpty } from '@/core/values/isEmpty';
import { amountRoundedDownWithCommas, type RoundingMode } from '@/core/values/money';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { customStyles } from '@/ui/styles/customStyles';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import type { Palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themeContext';

interface EnterTopUpAmountProps {
  /** The typed text, or a number. */
  amount?: string | number;
  showDecimals?: boolean;
  type?: RoundingMode;
  error?: boolean;
  errorColor?: string;
  /** Shown below the amount. */
  message?: string;
  messageStyle?: StyleProp<TextStyle>;
  errorContainerStyles?: StyleProp<ViewStyle>;
  hasPesosSymbol?: boolean;
  currencyStyle?: StyleProp<TextStyle>;
  numberStyle?: StyleProp<TextStyle>;
  numberNoValueStyle?: StyleProp<TextStyle>;
  decimalStyle?: StyleProp<TextStyle>;
  inputContainerStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  /** Opens the number keys. */
  handleToggleSheet?: () => void;
  /** True while the number keys are open. */
  isInUse?: boolean;
  disabled?: boolean;
  /** Shows buttons to raise and lower the amount. */
  hasIcons?: boolean;
  onIconPress?: (icon: string) => void;
  isDecrementDisabled?: boolean;
  isIncrementDisabled?: boolean;
  testIdButton?: string;
  testIdInput?: string;
  testIdMessage?: string;
}

/** A field for an amount. The parent stores and checks the amount. */
export const EnterTopUpAmount = ({
  amount = '',
  showDecimals = false,
  type = 'floor',
  error = false,
  errorColor = 'negativeText',
  message = '',
  messageStyle,
  errorContainerStyles,
  hasPesosSymbol = true,
  currencyStyle,
  numberStyle,
  numberNoValueStyle,
  decimalStyle,
  inputContainerStyles,
  containerStyles,
  handleToggleSheet = () => {},
  isInUse = false,
  disabled = false,
  hasIcons = false,
  onIconPress = () => {},
  isDecrementDisabled = false,
  isIncrementDisabled = false,
  testIdButton,
  testIdInput,
  testIdMessage,
}: EnterTopUpAmountProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const [whole, decimals] = amountRoundedDownWithCommas({ amount, type });
  const isBlank = isEmpty(amount);
  const ink = isBlank || disabled ? styles.blank : null;
  const stepButton = (icon: string, isDisabled: boolean) =>
    hasIcons ? (
      <TouchableOpacity
        countsEach
        onPress={() => onIconPress(icon)}
        disabled={isDisabled}
        hitSlop={12}
        activeOpacity={0.8}
        accessibilityRole="button"
        aria-disabled={isDisabled}
      >
        <FAIcon icon={icon} size={24} color={isDisabled ? theme.textDisabledNew : theme.textHigh} />
      </TouchableOpacity>
    ) : null;
  return (
    <View style={containerStyles}>
      <View style={styles.row}>
        {stepButton(iconNames.MINUS, isDecrementDisabled)}
        <TouchableOpacity
          style={styles.touch}
          onPress={handleToggleSheet}
          disabled={disabled}
          activeOpacity={0.8}
          accessibilityRole="button"
          {...getID(testIdButton)}
        >
          <View
            style={[
              styles.field,
              isInUse && styles.inUse,
              error && { borderColor: String(theme[errorColor as keyof Palette] ?? theme.negativeText) },
              disabled && styles.disabled,
              inputContainerStyles,
            ]}
            {...getID(testIdInput)}
          >
            <Text style={[styles.number, ink, numberStyle, isBlank && numberNoValueStyle]} numberOfLines={1}>
              {hasPesosSymbol ? <Text style={currencyStyle}>{currencySign}</Text> : null}
              {whole}
              {showDecimals ? <Text style={decimalStyle}>{`.${decimals}`}</Text> : null}
            </Text>
          </View>
        </TouchableOpacity>
        {stepButton(iconNames.PLUS, isIncrementDisabled)}
      </View>
      {message ? (
        <View style={[styles.below, errorContainerStyles]}>
          {error ? <FAIcon icon={iconNames.EXCLAMATION_CIRCLE} size={20} color={theme.negativeBase} /> : null}
          <Text style={[styles.message, error && styles.fault, messageStyle]} {...getID(testIdMessage)}>
            {message}
          </Text>
        </View>
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  touch: { flex: 1 },
  field: customStyles.textInput.textInputBox(theme),
  inUse: { borderColor: theme.primaryLight },
  disabled: { backgroundColor: theme.highlight },
  number: { ...Typography.boldText, ...TextSize.page, color: theme.lightBGHigh },
  blank: { color: theme.lightBGLow },
  below: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  message: { ...Typography.regularText, ...TextSize.row, flexShrink: 1, color: theme.textMid },
  fault: { color: theme.errorText },
}));
