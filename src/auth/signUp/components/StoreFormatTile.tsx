import { ActivityIndicator, View } from 'react-native';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface StoreFormatTileProps {
  label: string;
  /** The name of an icon. */
  icon?: string;
  isChosen: boolean;
  isBusy: boolean;
  isDisabled: boolean;
  onPress: () => void;
  testID: string;
}

/** A button for one type of business. */
export const StoreFormatTile = ({
  label,
  icon,
  isChosen,
  isBusy,
  isDisabled,
  onPress,
  testID,
}: StoreFormatTileProps) => {
  const styles = useStyles();
  return (
    <ZTButton
      label={label}
      iconComponent={
        <View style={styles.disc}>
          {isBusy ? (
            <ActivityIndicator color={styles.icon.color} />
          ) : (
            <FAIcon icon={icon} size={24} color={styles.icon.color} />
          )}
        </View>
      }
      onPress={isBusy ? undefined : onPress}
      isDisabled={isDisabled && !isBusy}
      aria-selected={isChosen}
      aria-busy={isBusy}
      buttonStyles={[styles.tile, isChosen && styles.chosen]}
      textStyles={styles.label}
      buttonTestID={testID}
    />
  );
};

const useStyles = createStyles((theme) => ({
  tile: {
    ...Containers.columnStartStart,
    flexBasis: '46%',
    flexGrow: 1,
    gap: 10,
    minHeight: 116,
    padding: 12,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.highlight,
  },
  chosen: { borderColor: theme.primaryBase },
  disc: {
    ...Containers.columnCenterCenter,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: theme.iconLightBG,
  },
  icon: { color: theme.primaryBase },
  label: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
}));
