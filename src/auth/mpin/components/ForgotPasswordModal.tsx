import { MpinDialog, reportedPress } from '@/auth/components/MpinDialog';
import { getForgotPasswordModalData } from '@/auth/rules/mpinFlowHelpers';
import { popUpNames } from '@/contract/names/analyticsNames';
import { appStrings } from '@/core/appStrings';

interface ForgotPasswordModalProps {
  isVisible?: boolean;
  isNewDevice?: boolean;
  /** Both callbacks get the label of the pressed button. */
  onPositivePress?: (label: string) => void;
  onNegativePress?: (label: string) => void;
  screenName?: string;
}

const popUpName = popUpNames.MPIN.ForgotPasswordModal;

/** Explains how to replace a forgotten MPIN: with a code or, on a phone that is new to the account, with a call. */
export const ForgotPasswordModal = ({
  isVisible,
  isNewDevice = false,
  onPositivePress,
  onNegativePress,
  screenName = '',
}: ForgotPasswordModalProps) => {
  const { header, title, label } = getForgotPasswordModalData(isNewDevice);
  const press = reportedPress(popUpName, screenName);
  const cancel = press('Cancel', onNegativePress);
  return (
    <MpinDialog
      isVisible={isVisible}
      isQuestion
      title={header}
      subtitle={title}
      popUpName={popUpName}
      screenName={screenName}
      onClose={cancel}
      primary={{ label, onPress: press(label, onPositivePress), buttonTestID: 'forgot-password-confirm-btn' }}
      secondary={{
        label: appStrings.CANCEL,
        onPress: cancel,
        buttonTestID: 'forgot-password-cancel-btn',
      }}
    />
  );
};
