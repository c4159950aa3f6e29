import { Text } from 'react-native';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadingDots } from '@/ui/loaders/LoadingDots';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface PictureButtonProps {
  icon: string;
  label: string;
  onPress: () => void;
  isLoading: boolean;
  isDisabled: boolean;
  testID: string;
}

/** A button for the picture above it, for example to save the picture. */
export const PictureButton = ({ icon, label, onPress, isLoading, isDisabled, testID }: PictureButtonProps) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={styles.button}
      onPress={onPress}
      disabled={isDisabled}
      activeOpacity={0.8}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isLoading}
      {...getID(testID)}
    >
      {isLoading ? (
        <LoadingDots />
      ) : (
        <>
          <FAIcon icon={icon} size={20} color={styles.label.color} />
          <Text style={styles.label}>{label}</Text>
        </>
      )}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  button: {
    ...Containers.rowCenterCenter,
    flex: 1,
    gap: 8,
    minHeight: 44,
    borderRadius: 10,
    backgroundColor: theme.highlight,
  },
  label: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
}));
