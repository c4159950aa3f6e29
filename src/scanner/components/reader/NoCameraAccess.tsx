import { scannerTexts as texts } from '@/scanner/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { CameraNotice } from './CameraNotice';

/** In place of the camera while it may not be used. */
export const NoCameraAccess = ({ onPrimaryPress }: { onPrimaryPress: () => void }) => (
  <CameraNotice title={texts.NO_CAMERA_ACCESS} text={texts.ALLOW_CAMERA}>
    <LargeButton label={texts.GO_TO_SETTINGS} onPress={onPrimaryPress} buttonTestID="no-camera-access-btn" />
  </CameraNotice>
);
