import type { ColorValue } from 'react-native';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { HeaderButton } from './HeaderButton';
import { headerButtons } from './headerButtons';
import { templateHeaderTestIds } from './templateHeaderTestIds';

interface AccountsIconProps {
  headerButtonIcon?: ColorValue;
  onPress?: () => void;
  testID?: string;
}

export const AccountsIcon = ({ headerButtonIcon, onPress, testID }: AccountsIconProps) => (
  <HeaderButton
    label={headerButtons.account}
    buttonName={ButtonNames.HEADER.account}
    iconColor={headerButtonIcon}
    iconComponent={() => <FAIcon icon={iconNames.USER} size={20} color={headerButtonIcon} />}
    onPress={onPress}
    headerButtonId={testID}
    suffixheaderButtonId={templateHeaderTestIds.COMMON.ACCOUNT}
  />
);
