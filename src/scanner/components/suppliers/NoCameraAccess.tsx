import { CameraNotice } from '@/scanner/components/reader/CameraNotice';
import { BARCODE_SCANNER, scannerTexts as texts } from '@/scanner/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';

interface NoCameraAccessProps {
  onPrimaryPress: () => void;
  onSecondaryPress: () => void;
}

/** In place of the camera where a supplier's code can be typed as well. */
export const NoCameraAccess = ({ onPrimaryPress, onSecondaryPress }: NoCameraAccessProps) => (
  <CameraNotice title={BARCODE_SCANNER.PERMISSION_TITLE} text={texts.PLEASE_ENTER_A_SUPPLIER_CODE}>
    <LargeButton
      label={texts.ENTER_SUPPLIER_CODE}
      onPress={onPrimaryPress}
      buttonTestID="no-camera-access-enter-code-btn"
    />
    <LargeButton isPlain label={texts.GO_TO_SETTINGS} onPress={onSecondaryPress} />
  </CameraNotice>
);
