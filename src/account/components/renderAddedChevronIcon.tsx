import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';

interface AddedIcon {
  isAdded?: boolean;
  addedIconColor?: ColorValue;
  addIconColor?: ColorValue;
  addedIconStyles?: StyleProp<ViewStyle>;
  addIconStyles?: StyleProp<ViewStyle>;
}

/** At the end of a row: a check for what is filled in, else the way to it. */
export const renderAddedChevronIcon = ({ isAdded = false, ...icon }: AddedIcon) =>
  isAdded ? (
    <FAIcon icon={iconNames.CIRCLE_CHECK} size={13} color={icon.addedIconColor} style={icon.addedIconStyles} />
  ) : (
    <FAIcon icon={iconNames.CHEVRON_RIGHT} size={13} color={icon.addIconColor} style={icon.addIconStyles} />
  );
