import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { getFullStoryClass } from '@/analytics/sessionRecording';
import { lineLimit } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface DetailLineProps {
  label: string;
  value?: string;
  text?: string;
  icon?: ReactNode;
  end?: ReactNode;
  isStrong?: boolean;
}

/** One line of a sale or a payment, with a label and a value. */
export const DetailLine = ({ label, value, text, icon, end, isStrong }: DetailLineProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        {icon}
        <Text style={[styles.label, isStrong && styles.strong]} numberOfLines={lineLimit(2)}>
          {label}
        </Text>
        <Text style={[styles.value, isStrong && styles.strong]} {...getFullStoryClass()}>
          {value}
        </Text>
        {end}
      </View>
      {text ? <Text style={styles.text}>{text}</Text> : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: theme.borderTertiary },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { ...Typography.regularText, flex: 1, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  value: {
    ...Typography.regularText,
    flexShrink: 1,
    maxWidth: '65%',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'right',
    color: theme.textHigh,
  },
  strong: { ...Typography.boldText, fontSize: 15, lineHeight: 21, color: theme.textHigh },
  text: { ...Typography.regularText, fontSize: 12, lineHeight: 17, color: theme.textMid },
}));
