import { appStrings } from '@/core/appStrings';
import { NOT_QUALIFIED } from '@/core/appTexts/modals';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { modalTestIds } from './modalTestIds';
import { NoticeModal, type NoticeModalProps } from './NoticeModal';

export const NotQualifiedModal = ({
  title = NOT_QUALIFIED.title,
  primaryButtonText = appStrings.LEARN_MORE,
  secondaryButtonText = appStrings.CANCEL,
  ...others
}: NoticeModalProps) => (
  <NoticeModal
    {...others}
    title={title}
    primaryButtonText={primaryButtonText}
    secondaryButtonText={secondaryButtonText}
    picture={<ZTIcons icon={illustrationNames.UNLOCK} iconStyle={{ marginTop: 0 }} />}
    testID={modalTestIds.NOT_QUALIFIED}
    viewParameters={{ popup_name: others.popupName }}
  />
);
