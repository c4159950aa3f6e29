import { View } from 'react-native';
import { createStyles } from '@/ui/theme/createStyles';

const steps = Array.from({ length: 10 }, (_, index) => index + 1);

/** Shows how far the owner is in the tour. */
export const Ld2AwarenessSteps = ({ visitedSteps }: { visitedSteps: number }) => {
  const styles = useStyles();
  return (
    <View
      style={styles.bar}
      accessibilityRole="progressbar"
      aria-valuenow={visitedSteps}
      aria-valuemin={0}
      aria-valuemax={steps.length}
    >
      {steps.map((step) => (
        <View key={step} style={[styles.segment, step <= visitedSteps && styles.visited]} />
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  bar: { flexDirection: 'row' },
  segment: { flex: 1, height: 4, marginHorizontal: 1, borderRadius: 2, backgroundColor: theme.borderTertiary },
  visited: { backgroundColor: theme.primaryBase },
}));
