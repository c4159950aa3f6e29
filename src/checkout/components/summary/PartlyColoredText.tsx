import { type ColorValue, type StyleProp, Text, type TextStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface PartlyColoredTextProps {
  mainText?: string;
  subText?: string;
  textColor?: ColorValue;
  textContainerStyles?: StyleProp<TextStyle>;
  mainTextStyles?: StyleProp<TextStyle>;
  subTextStyles?: StyleProp<TextStyle>;
}

/** A paragraph whose first words are coloured. */
export const PartlyColoredText = ({
  mainText = '',
  subText = '',
  textColor,
  textContainerStyles,
  mainTextStyles,
  subTextStyles,
}: PartlyColoredTextProps) => {
  const styles = useStyles();
  return (
    <Text style={[styles.text, textContainerStyles]}>
      <Text style={[styles.main, textColor ? { color: textColor } : null, mainTextStyles]}>{mainText}</Text>
      <Text style={subTextStyles}>{subText}</Text>
    </Text>
  );
};

const useStyles = createStyles((theme) => ({
  text: { ...Typography.regularText, ...TextSize.row, flexShrink: 1, color: theme.textMid },
  main: { ...Typography.semiBoldText, fontSize: 13, color: theme.textPrimary },
}));
