import { appStrings } from '@/core/appStrings';
import { ZTBank } from '@/ui/illustrations/ZTBank';
import { Dialog } from './Dialog';
import { modalTexts } from './texts';

interface LinkBankAccountModalProps {
  handleLeave?: () => void;
  /** Stays on the page. */
  handleCancel: () => void;
}

/** Asks an owner who turns back whether to leave the linking of a bank. */
export const LinkBankAccountModal = ({ handleLeave, handleCancel }: LinkBankAccountModalProps) => (
  <Dialog
    onCloseModal={null}
    onRequestClose={handleCancel}
    width="80%"
    picture={<ZTBank />}
    title={modalTexts.SURE_WANT_TO_LEAVE}
    message={modalTexts.WONT_BE_ABLE_TO_LINK_ACCOUNT}
    primary={{ label: modalTexts.LINK_ACCOUNT, onPress: handleCancel }}
    secondary={{ label: appStrings.LEAVE, onPress: handleLeave }}
  />
);
