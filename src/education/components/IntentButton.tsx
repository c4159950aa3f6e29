import type { ReactNode } from 'react';
import { View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface IntentButtonProps {
  onPress: () => void;
  icon: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** A button for one thing that a new owner can do first, such as selling load. */
export const IntentButton = ({ onPress, icon, testID, children }: IntentButtonProps) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={styles.row}
      onPress={onPress}
      activeOpacity={0.8}
      accessibilityRole="button"
      {...getID(testID)}
    >
      {icon}
      <View style={styles.words}>{children}</View>
      <FAIcon icon={iconNames.RIGHT_ARROW} size={24} color={styles.arrow.color} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 88,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.borderPrimary,
  },
  words: { flex: 1 },
  arrow: { color: theme.primaryDefault },
}));
