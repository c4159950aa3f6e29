import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from './Dialog';
import { modalTexts } from './texts';

interface InvoiceUnavailableModalProps {
  showModal?: boolean;
  onPress?: () => void;
  onCloseModal: () => void;
}

export const InvoiceUnavailableModal = ({ showModal = false, onPress, onCloseModal }: InvoiceUnavailableModalProps) => (
  <Dialog
    isDark
    isVisible={showModal}
    onCloseModal={onCloseModal}
    width="90%"
    picture={<ZTIcons icon={illustrationNames.CONNECT} />}
    title={modalTexts.INVOICE_UNAVAILABLE}
    message={modalTexts.INVOICE_UNAVAILABLE_HELP}
    primary={{ label: modalTexts.CONTACT_US, onPress }}
  />
);
