import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface InstructionWithBubbleProps {
  number: number | string;
  normalText?: string;
  boldText?: string;
  /** Hides the line to the next step. Use it for the last step. */
  noLine?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  circleTextStyle?: StyleProp<TextStyle>;
  /** Replaces the text. */
  children?: ReactNode;
}

/** A numbered step, joined to the next one by a line. */
export const InstructionWithBubble = ({
  number,
  normalText = '',
  boldText = '',
  noLine = false,
  containerStyle,
  textStyle,
  circleTextStyle,
  children,
}: InstructionWithBubbleProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.step, containerStyle]}>
      <View style={styles.left}>
        <View style={styles.bubble}>
          <Text style={[styles.number, circleTextStyle]}>{number}</Text>
        </View>
        {noLine ? null : <View style={styles.line} />}
      </View>
      <View style={styles.content}>
        {children ?? (
          <Text style={[styles.text, textStyle]}>
            {normalText}
            {boldText ? <Text style={styles.bold}>{` ${boldText}`}</Text> : null}
          </Text>
        )}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  step: { flexDirection: 'row', gap: 12 },
  left: { alignItems: 'center' },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: theme.highlight,
  },
  number: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textPrimary },
  line: { flex: 1, width: 2, minHeight: 12, backgroundColor: theme.borderTertiary },
  content: { flex: 1, paddingTop: 5, paddingBottom: 16 },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textHigh },
  bold: { fontFamily: Typography.semiBoldText.fontFamily },
}));
