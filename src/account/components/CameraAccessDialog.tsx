import { testIds } from '@/account/testIds';
import { appStrings } from '@/core/appStrings';
import { openAppSettings } from '@/platform/device/phoneSettings';
import { photoTexts as texts } from '@/profile/photoTexts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';

const ids = testIds.CAMERA_ACCESS;

/**
 * Shown after the owner has refused the camera permission. From then on, only the phone's settings can allow the
 * camera.
 */
export const CameraAccessDialog = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <Dialog
    isVisible={isVisible}
    onCloseModal={onClose}
    picture={<ZTIcons icon={illustrationNames.APP_PERMISSIONS} />}
    title={texts.ACCESS_YOUR_CAMERA}
    message={texts.PERMISSION_BUSINESS_PHOTO_MSG}
    primary={{
      label: texts.ALLOW_CAMERA_ACCESS,
      onPress: () => {
        onClose();
        openAppSettings();
      },
      buttonTestID: ids.SIGN_UP_ALLOW_CAMERA_ACCESS_BTN,
    }}
    secondary={{ label: appStrings.CANCEL, onPress: onClose, buttonTestID: ids.SIGN_UP_CANCLE_CAMERA_ACCESS_BTN }}
  />
);
