import { verifyOtpTexts } from '@/auth/rules/verifyOtpTexts';
import { testIds } from '@/auth/testIds';
import { popUpNames } from '@/contract/names/analyticsNames';
import { appStrings } from '@/core/appStrings';
import { UserAuthErrorModal } from '@/ui/modals/UserAuthErrorModal';

/** Why a code was refused. After the last try, no `message` is needed, because the dialog has a fixed text for that. */
export type CodeRefusal = { isLast: true } | { isLast?: false; message: string };

interface CodeRefusalDialogProps {
  refusal?: CodeRefusal;
  onTryAgain: () => void;
  onUseOtherMethods: () => void;
  /** True if the previous screen offers other ways to get a code. */
  hasOtherMethods?: boolean;
  screenName: string;
}

const { title, title_max_attempts, message_max_attempts } = verifyOtpTexts.VERIFY_OTP_ERROR_MODAL;
const { VERIFY_OTP_TRY_AGAIN, VERIFY_OTP_TRY_OTHER_METHODS } = testIds.VERIFY_OTP_SCREEN;

/** Tells the owner that a code was wrong. The owner can try again or, after the last try, get a code in another way. */
export const CodeRefusalDialog = ({
  refusal,
  onTryAgain,
  onUseOtherMethods,
  hasOtherMethods = true,
  screenName,
}: CodeRefusalDialogProps) =>
  refusal ? (
    <UserAuthErrorModal
      titleText={refusal.isLast ? title_max_attempts : title}
      messageText={refusal.isLast ? message_max_attempts : refusal.message}
      showPrimaryBtn
      primaryBtnText={refusal.isLast && hasOtherMethods ? appStrings.USE_OTHER_METHODS : appStrings.TRY_AGAIN}
      onPressPrimary={refusal.isLast ? onUseOtherMethods : onTryAgain}
      onClose={onTryAgain}
      primaryCTATestID={refusal.isLast ? VERIFY_OTP_TRY_OTHER_METHODS : VERIFY_OTP_TRY_AGAIN}
      popUpName={popUpNames.VerifyOTPErrorPopup}
      screenName={screenName}
    />
  ) : null;
