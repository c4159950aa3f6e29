import type { ReactNode } from 'react';
import { type ColorValue, Text, View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { Pixel } from '@/ui/styles/pixel';
import { Typography } from '@/ui/styles/typography';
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
    gap: Pixel(12),
    marginHorizontal: Pixel(24),
    marginTop: Pixel(8),
    borderRadius: Pixel(8),
  },
  padded: { paddingHorizontal: Pixel(16), paddingVertical: Pixel(13) },
  label: {
    ...Typography.regularText,
    flexShrink: 1,
    fontSize: Pixel(13),
    lineHeight: Pixel(18),
    letterSpacing: Pixel(0.25),
    color: theme.textHigh,
  },
  content: {
    ...Typography.boldText,
    flexShrink: 1,
    fontSize: Pixel(17),
    lineHeight: Pixel(22),
    letterSpacing: Pixel(0.75),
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
