import { BARCODE_SCANNER, scannerTexts as texts } from '@/scanner/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { CameraNotice } from '@/ui/components/CameraNotice';

interface NoCameraAccessProps {
  onPrimaryPress: () => void;
  onSecondaryPress: () => void;
}

/** Shown instead of the camera if the owner can also type a supplier's code. */
export const NoCameraAccess = ({ onPrimaryPress, onSecondaryPress }: NoCameraAccessProps) => (
  <CameraNotice title={BARCODE_SCANNER.PERMISSION_TITLE} text={texts.PLEASE_ENTER_A_SUPPLIER_CODE}>
    <LargeButton
      label={texts.ENTER_SUPPLIER_CODE}
      onPress={onPrimaryPress}
      buttonTestID="no-camera-access-enter-code-btn"
    />
    <LargeButton isPlain label={texts.ALLOW_CAMERA} onPress={onSecondaryPress} />
  </CameraNotice>
);
