import { popupButtonNames } from '@/analytics/popupButtonNames';
import { appStrings } from '@/core/appStrings';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from './Dialog';

interface DumbNoNetworkModalProps {
  visible?: boolean;
  message?: string;
  /** Closes the dialog. Its button and the phone's back button call this. */
  onCloseModal: () => void;
}

/** Says that the app can't connect. The button "Try again" only calls `onCloseModal`. */
export const DumbNoNetworkModal = ({
  visible = false,
  message = appStrings.UNABLE_TO_CONNECT_TO_THE_APP,
  onCloseModal,
}: DumbNoNetworkModalProps) => (
  <Dialog
    isVisible={visible}
    onCloseModal={null}
    onRequestClose={onCloseModal}
    width="90%"
    picture={<ZTIcons icon={illustrationNames.SYSTEM_ERROR} />}
    message={message}
    primary={{
      label: popupButtonNames.Try_Again,
      onPress: onCloseModal,
      buttonTestID: 'no-network-try-again-btn',
    }}
  />
);
