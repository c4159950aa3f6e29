import { appStrings } from '@/core/appStrings';
import { ZTImage } from '@/ui/components/ZTImage';
import { Dialog } from './Dialog';
import { modalTexts } from './texts';

interface ComingSoonModalProps {
  visible?: boolean;
  message?: string;
  ctaButtonLabel?: string;
  onCloseModal: () => void;
}

const pictureSize = { width: 144, height: 144 };

/** Says that this store will get a feature soon. */
export const ComingSoonModal = ({
  visible = false,
  message = appStrings.MALAPIT_NA_ITO_MAGING_AVAILABLE_PARA_SA_IYO,
  ctaButtonLabel = appStrings.GO_BACK_SMALL,
  onCloseModal,
}: ComingSoonModalProps) => (
  <Dialog
    isVisible={visible}
    onCloseModal={null}
    onRequestClose={onCloseModal}
    width="90%"
    picture={<ZTImage customStyles={pictureSize} />}
    title={modalTexts.COMING_SOON_EXCLAMATION}
    message={message}
    primary={{ label: ctaButtonLabel, onPress: onCloseModal }}
  />
);
