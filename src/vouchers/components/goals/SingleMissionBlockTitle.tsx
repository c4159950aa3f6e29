import { type StyleProp, Text, type TextStyle } from 'react-native';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { deliveryGoalWords } from '@/vouchers/rules/deliveryGoalWords';

interface SingleMissionBlockTitleProps {
  /** What the order comes to so far. */
  earnedPoints?: number;
  textStyles?: StyleProp<TextStyle>;
}

/** What an order still needs for a free delivery, and then for its cashback. */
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
  title: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.textHigh },
  bold: { ...Typography.boldText, fontSize: 13, lineHeight: 18, color: theme.textHigh },
}));
