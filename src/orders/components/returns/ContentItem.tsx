import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ContentItemProps {
  number: number;
  description: ReactNode;
  isLast?: boolean;
}

/** One numbered step, with a line to the next step. */
export const ContentItem = ({ number, description, isLast = false }: ContentItemProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.marks}>
        <View style={styles.circle}>
          <Text style={styles.number}>{number}</Text>
        </View>
        {!isLast && <View style={styles.line} />}
      </View>
      <Text style={[styles.description, isLast && styles.last]}>{description}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignSelf: 'stretch', gap: 14 },
  marks: { alignItems: 'center' },
  circle: {
    ...Containers.columnCenterCenter,
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: theme.consignmentBG,
  },
  number: { ...Typography.boldText, ...TextSize.lead, color: theme.consignmentBG2 },
  line: { flex: 1, width: 3, backgroundColor: theme.consignmentBG },
  description: {
    ...Typography.regularText,
    flex: 1,
    minHeight: 76,
    paddingTop: 5,
    paddingBottom: 20,
    fontSize: 15,
    lineHeight: 22,
    color: theme.textHigh,
  },
  last: { minHeight: 32, paddingBottom: 0 },
}));
