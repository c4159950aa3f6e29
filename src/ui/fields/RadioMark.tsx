import { View } from 'react-native';
import { Containers } from '@/ui/styles/containers';
import { createStyles } from '@/ui/theme/createStyles';

/** The mark of a radio button. The row around it handles the press. */
export const RadioMark = ({ isSelected }: { isSelected: boolean }) => {
  const styles = useStyles();
  return <View style={[styles.ring, isSelected && styles.chosen]}>{isSelected && <View style={styles.dot} />}</View>;
};

const useStyles = createStyles((theme) => ({
  ring: {
    ...Containers.columnCenterCenter,
    flexShrink: 0,
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: theme.borderSecondary,
  },
  chosen: { borderColor: theme.primaryBase },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: theme.primaryBase },
}));
