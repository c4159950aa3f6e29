import { Text } from 'react-native';
import { testIds } from '@/account/testIds';
import { iconNames } from '@/contract/names/iconNames';
import { locationTexts } from '@/profile/rules/locationTexts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

/** A button on a map. It moves the map to the phone's position. */
export const MyLocationButton = ({ onPress }: { onPress: () => void }) => {
  const styles = useStyles();
  return (
    <TouchableOpacity
      style={styles.button}
      onPress={onPress}
      activeOpacity={0.8}
      accessibilityRole="button"
      {...getID(testIds.EDIT_MAP_PIN.MY_LOCATION)}
    >
      <FAIcon icon={iconNames.LOCATION_CROSSHAIRS} size={24} color={styles.icon.color} />
      <Text style={styles.label} maxFontSizeMultiplier={1.2}>
        {locationTexts.MY_LOCATION}
      </Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  button: {
    ...Containers.columnCenterCenter,
    position: 'absolute',
    right: 14,
    bottom: 14,
    width: 70,
    height: 70,
    borderRadius: 35,
    borderWidth: 1,
    borderColor: theme.borderSecondary,
    backgroundColor: theme.colorBGTextHigh,
  },
  icon: { color: theme.primaryBase },
  label: {
    ...Typography.semiBoldText,
    paddingHorizontal: 8,
    fontSize: 10,
    lineHeight: 12,
    textAlign: 'center',
    color: theme.lightBGHigh,
  },
}));
