import { popUpNames } from '@/contract/names/analyticsNames';
import { appStrings } from '@/core/appStrings';
import { NO_PHOTO_ACCESS } from '@/core/appTexts/modals';
import { ZTPhotos } from '@/ui/illustrations/ZTPhotos';
import { modalTestIds } from './modalTestIds';
import { NoticeModal, type NoticeModalProps } from './NoticeModal';
import { modalTexts } from './texts';

type NoPhotoAccessModalProps = Omit<NoticeModalProps, 'popupName'> & { popupName?: string };

/** Says that the app may not use the phone's photos. The caller has to open the phone's settings. */
export const NoPhotoAccessModal = ({
  title = NO_PHOTO_ACCESS.title,
  popupName = popUpNames.NoPhotoAccess,
  primaryButtonText = modalTexts.GO_TO_SETTINGS,
  secondaryButtonText = appStrings.CLOSE,
  ...others
}: NoPhotoAccessModalProps) => (
  <NoticeModal
    {...others}
    title={title}
    popupName={popupName}
    primaryButtonText={primaryButtonText}
    secondaryButtonText={secondaryButtonText}
    picture={<ZTPhotos />}
    testID={modalTestIds.NO_PHOTO_ACCESS}
    viewParameters={{ popup_name: popupName, current_screen_name: others.screenName }}
  />
);
