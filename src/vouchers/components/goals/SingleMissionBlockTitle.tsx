import { type StyleProp, Text, type TextStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { deliveryGoalWords } from '@/vouchers/rules/deliveryGoalWords';

interface SingleMissionBlockTitleProps {
  /** Despite its name, this is the amount of the order so far, in pesos. */
  earnedPoints?: number;
  textStyles?: StyleProp<TextStyle>;
}

/**
 * Shows how much an order still needs for free delivery. Once delivery is free, it shows how much the order needs for
 * the cashback.
 */
export const SingleMissionBlockTitle = ({ earnedPoints = 0, textStyles }: SingleMissionBlockTitleProps) => {
  const styles = useStyles();
  return (
    <Text style={[styles.title, textStyles]}>
      {deliveryGoalWords(earnedPoints).map(({ text, isBold }) => (
        <Text key={text} style={isBold && styles.bold}>
          {text}
        </Text>
      ))}
    </Text>
  );
};

const useStyles = createStyles((theme) => ({
  title: { ...Typography.regularText, ...TextSize.row, color: theme.textHigh },
  bold: { ...Typography.boldText, ...TextSize.row, color: theme.textHigh },
}));
