import { appStrings } from '@/core/appStrings';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from './Dialog';
import { modalTexts } from './texts';

interface ProcessingQRModalProps {
  isVisible?: boolean;
  onCloseModal: () => void;
}

/** Says that the store's QR code is still being prepared. */
export const ProcessingQRModal = ({ isVisible = false, onCloseModal }: ProcessingQRModalProps) => (
  <Dialog
    isDark
    isVisible={isVisible}
    onCloseModal={onCloseModal}
    width={320}
    picture={<ZTIcons icon={illustrationNames.PROCESSING} />}
    title={modalTexts.HINAHANDA_NA_ANG_QR_MO}
    message={modalTexts.MAKAKATANGGAP_KA_NG_NOTIFICATION_KAPAG_READY_NA}
    primary={{ label: appStrings.OK, onPress: onCloseModal }}
  />
);
