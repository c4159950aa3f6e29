import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';

/** The close button at the top of a sheet that stays open if the owner presses outside it. */
export const SheetClose = ({ onPress, testID }: { onPress: () => void; testID: string }) => (
  <TouchableOpacity
    onPress={onPress}
    hitSlop={12}
    style={{ alignSelf: 'flex-start', paddingVertical: 6 }}
    accessibilityRole="button"
    accessibilityLabel={appStrings.CLOSE}
    {...getID(testID)}
  >
    <FAIcon icon={iconNames.CLOSE} size={20} color={useTheme().textMid} />
  </TouchableOpacity>
);
