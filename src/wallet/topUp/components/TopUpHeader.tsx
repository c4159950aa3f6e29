import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

interface TopUpHeaderProps {
  headingText?: string;
  showContent?: boolean;
  /** The store's coins, already formatted. */
  tokara?: number | string;
  adjustMargin?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testIdHeading?: string;
}

/** Asks for an amount, and shows the current balance. */
export const TopUpHeader = ({
  headingText = texts.MAGKANO_ANG_GUSTO_I_TOP_UP,
  showContent = true,
  tokara = '',
  adjustMargin = false,
  containerStyle,
  testIdHeading,
}: TopUpHeaderProps) => {
  const styles = useStyles();
  return (
    <View style={[{ gap: adjustMargin ? 4 : 10 }, containerStyle]}>
      <Text style={styles.heading} accessibilityRole="header" {...getID(testIdHeading)}>
        {headingText}
      </Text>
      {/* Keep an empty line for the balance, because the balance may load late. */}
      <Text style={styles.balance}>{showContent ? texts.CURRENT_TOKARA_BALANCE(String(tokara)) : ' '}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  heading: { ...Typography.boldText, ...TextSize.lead, textAlign: 'center', color: theme.textHigh },
  balance: { ...Typography.regularText, ...TextSize.row, textAlign: 'center', color: theme.textMid },
}));
