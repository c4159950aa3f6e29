import { Text } from 'react-native';
import { getTransactionStatusScreenColors } from '@/rewards/rules/nudges';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

/** Keeps the plus sign on the same line as its amount. */
const wordJoiner = '\u2060';

/** Shows what a payment earns, with the amounts in colour. */
export const EarningsHeader = ({ text, status }: { text: string; status?: string }) => {
  const styles = useStyles();
  const { textColor } = getTransactionStatusScreenColors(status, useTheme());
  return (
    <Text style={styles.text}>
      {text.split(' ').map((word, index) => (
        <Text key={`${index}-${word}`} style={word.startsWith('+') && { color: textColor || undefined }}>
          {(index ? ' ' : '') + word.replace('+', `+${wordJoiner}`)}
        </Text>
      ))}
    </Text>
  );
};

const useStyles = createStyles((theme) => ({
  text: { ...Typography.semiBoldText, ...TextSize.lead, textAlign: 'center', color: theme.textHigh },
}));
