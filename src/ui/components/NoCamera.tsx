import { appStrings } from '@/core/appStrings';
import { choosePhoto } from '@/platform/device/choosePhoto';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Toast } from '@/ui/overlays/Toast';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { uiTexts as texts } from '@/ui/texts';
import { CameraNotice } from './CameraNotice';

interface NoCameraProps {
  /** Tells the owner of a phone what to do. */
  text?: string;
  onTryAgain: () => void;
  /** Gets the URL of a photo that the owner has chosen instead. */
  onPhoto: (uri: string) => void;
}

/** The screen of a photo camera that can't be used. In a browser, the owner can choose a photo instead. */
export const NoCamera = ({ text, onTryAgain, onPhoto }: NoCameraProps) => (
  <SimpleTemplate showCartButton={false}>
    <CameraNotice title={appStrings.CAMERA_NOT_AVAILABLE} text={choosePhoto ? texts.ALLOW_CAMERA_OR_CHOOSE : text}>
      {choosePhoto && (
        <LargeButton
          label={texts.CHOOSE_PHOTO}
          // Gives no promise to the button, because `choosePhoto` never ends if the owner chooses none.
          onPress={() => void choosePhoto?.().then(onPhoto, () => Toast({ message: texts.PHOTO_NOT_READ }))}
          buttonTestID="choose-photo-btn"
        />
      )}
      <LargeButton isPlain={Boolean(choosePhoto)} label={appStrings.TRY_AGAIN} onPress={onTryAgain} />
    </CameraNotice>
  </SimpleTemplate>
);
