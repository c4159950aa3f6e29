import type { ReactNode } from 'react';
import { type ColorValue, Text, View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface LabelContentProps {
  label?: ReactNode;
  content?: ReactNode;
  backgroundColor?: ColorValue;
  padded?: boolean;
}

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowBetweenCenter,
    gap: 12,
    marginHorizontal: 24,
    marginTop: 8,
    borderRadius: 8,
  },
  padded: { paddingHorizontal: 16, paddingVertical: 13 },
  label: { ...Typography.regularText, ...TextSize.row, flexShrink: 1, letterSpacing: 0.25, color: theme.textHigh },
  content: {
    ...Typography.boldText,
    flexShrink: 1,
    fontSize: 17,
    lineHeight: 22,
    letterSpacing: 0.75,
    color: theme.textHigh,
  },
}));

/** A rounded row with a label on the left and its value on the right. */
export const LabelContent = ({ label, content, backgroundColor, padded = true }: LabelContentProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, padded && styles.padded, { backgroundColor }]}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.content}>{content}</Text>
    </View>
  );
};
