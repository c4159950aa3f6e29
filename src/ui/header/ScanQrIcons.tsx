import type { ColorValue } from 'react-native';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { uiTexts } from '@/ui/texts';
import { HeaderButton } from './HeaderButton';

interface ScanQrIconsProps {
  headerButtonIcon?: ColorValue;
  onPressScanIcon?: () => void;
}

export const ScanQrIcons = ({ headerButtonIcon, onPressScanIcon }: ScanQrIconsProps) => (
  <HeaderButton
    label={uiTexts.SCAN_QR}
    buttonName={ButtonNames.HEADER.scanHeader}
    iconColor={headerButtonIcon}
    iconComponent={() => <FAIcon icon={iconNames.QR_CODE} size={20} color={headerButtonIcon} />}
    onPress={onPressScanIcon}
    containerStyles={{ margin: 2 }}
  />
);
