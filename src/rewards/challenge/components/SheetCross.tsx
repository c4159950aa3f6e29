import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';

/** The button that closes a sheet, to the right of its title. */
export const SheetCross = ({ onPress, testID }: { onPress: () => void; testID: string }) => (
  <TouchableOpacity
    style={styles.cross}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={appStrings.CLOSE}
    {...getID(testID)}
  >
    <FAIcon icon={iconNames.CLOSE} size={24} color={useTheme().textLow} />
  </TouchableOpacity>
);

const styles = {
  cross: {
    position: 'absolute',
    top: 12,
    right: 4,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
} as const;
