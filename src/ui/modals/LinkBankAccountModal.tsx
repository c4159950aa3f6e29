import { appStrings } from '@/core/appStrings';
import { ZTBank } from '@/ui/illustrations/ZTBank';
import { Dialog } from './Dialog';
import { modalTexts } from './texts';

interface LinkBankAccountModalProps {
  handleLeave?: () => void;
  /** Called if the owner wants to stay on the page. */
  handleCancel: () => void;
}

/** Asks whether the owner really wants to leave before the bank account is linked. */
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
