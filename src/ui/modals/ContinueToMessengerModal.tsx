import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { FBM_CONSTANTS } from '@/core/appTexts/modals';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Colors } from '@/ui/styles/colors';
import { Containers } from '@/ui/styles/containers';
import { useTheme } from '@/ui/theme/themeContext';
import { Dialog } from './Dialog';
import { modalTestIds } from './modalTestIds';
import { modalTexts } from './texts';

interface ContinueToMessengerModalProps {
  visible?: boolean;
  message?: string;
  onPress?: () => void;
  onCloseModal: () => void;
  /** Prefix of the ids of the buttons. */
  testID?: string;
}

const { CONTINUE_TO_MESSENGER_MODAL_CLOSE_BTN, CONTINUE_TO_MESSENGER_MODAL_PRIMARY_BTN } =
  modalTestIds.CONTINUE_TO_MESSENGER_MODAL;
const card = { borderRadius: 16, backgroundColor: Colors.whitePalette.antiFlash2 };
const closeButton = {
  ...Containers.columnCenterCenter,
  position: 'absolute',
  top: 0,
  right: 0,
  width: 44,
  height: 44,
} as const;

/** Shown before the messenger app opens. The caller opens that app. */
export const ContinueToMessengerModal = ({
  visible = false,
  message,
  onPress,
  onCloseModal,
  testID = '',
}: ContinueToMessengerModalProps) => (
  <Dialog
    isVisible={visible}
    onCloseModal={null}
    onRequestClose={onCloseModal}
    width="90%"
    cardStyles={card}
    picture={
      <>
        <ZTButton
          accessibilityLabel={appStrings.CLOSE}
          onPress={onCloseModal}
          buttonStyles={closeButton}
          iconComponent={<FAIcon icon={iconNames.XMARK} size={20} color={useTheme().lightBGMid} />}
          buttonTestID={testID + CONTINUE_TO_MESSENGER_MODAL_CLOSE_BTN}
        />
        <ZTIcons icon={illustrationNames.CONNECT} />
      </>
    }
    title={modalTexts.HANDA_NANG_LUMIPAT_SA_MESSENGER}
    message={message}
    primary={{
      label: FBM_CONSTANTS.FBM_BUTTON_TEXT,
      onPress,
      buttonTestID: testID + CONTINUE_TO_MESSENGER_MODAL_PRIMARY_BTN,
    }}
  />
);
