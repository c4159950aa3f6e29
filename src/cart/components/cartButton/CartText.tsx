import { type ColorValue, type StyleProp, Text, type TextStyle } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { Typography } from '@/ui/styles/typography';
import { useTheme } from '@/ui/theme/themeContext';

interface CartTextProps {
  amount?: number;
  /** The colour of the words for an empty cart. */
  color?: ColorValue;
  cartTextStyles?: StyleProp<TextStyle>;
  /** The colour of the amount. */
  textColor?: ColorValue;
  textBackground?: ColorValue;
  /** Despite its name, it only hides the text under the icon of an empty cart. */
  isOutline?: boolean;
}

/** The cart's total in whole pesos, because centavos don't fit under an icon. */
export const CartText = ({
  amount = 0,
  color,
  cartTextStyles,
  textColor,
  textBackground,
  isOutline,
}: CartTextProps) => {
  const theme = useTheme();
  if (amount === 0) {
    return isOutline ? null : (
      <Text
        style={[styles.label, { color: color || theme.primary }, cartTextStyles]}
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
      >
        {appStrings.MY_CART}
      </Text>
    );
  }
  const pill = { color: textColor || theme.cartText, backgroundColor: textBackground || theme.cartLabelActive };
  return (
    <Text style={[styles.label, styles.pill, pill]} numberOfLines={1} maxFontSizeMultiplier={1.2}>
      {getFormattedPesos(amount, false)}
    </Text>
  );
};

const styles = {
  label: { ...Typography.semiBoldText, marginTop: 2, fontSize: 10, lineHeight: 15 },
  pill: { ...Typography.boldText, overflow: 'hidden', paddingHorizontal: 6, borderRadius: 8 },
} as const;
