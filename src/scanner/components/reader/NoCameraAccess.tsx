import { BARCODE_SCANNER, scannerTexts as texts } from '@/scanner/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { CameraNotice } from './CameraNotice';

/** In place of the camera while it may not be used. */
export const NoCameraAccess = ({ onPrimaryPress }: { onPrimaryPress: () => void }) => (
  <CameraNotice title={BARCODE_SCANNER.PERMISSION_TITLE} text={BARCODE_SCANNER.PERMISSION_MESSAGE}>
    <LargeButton label={texts.GO_TO_SETTINGS} onPress={onPrimaryPress} buttonTestID="no-camera-access-btn" />
  </CameraNotice>
);
