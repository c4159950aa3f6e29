import { isOTPFromCall } from '@/auth/rules/otpHelpers';
import { verifyOtpTexts } from '@/auth/rules/verifyOtpTexts';
import { ZTTextActionButton, type ZTTextActionButtonProps } from '@/ui/buttons/ZTTextActionButton';

interface ResendCodeProps extends Pick<ZTTextActionButtonProps, 'showTime' | 'timerRunOutHandler' | 'testID'> {
  /** The channel of the first code. */
  deliveryChannel?: string;
  onResend: () => void;
  onUseOtherMethods: () => void;
}

const { header, label, header_via_voice_call, label_via_voice_call } = verifyOtpTexts.resendButton;

/**
 * Sends a new code. If the first code came by a call, the button opens the list of other ways to get a code instead.
 */
export const ResendCode = ({ deliveryChannel, onResend, onUseOtherMethods, ...button }: ResendCodeProps) => {
  const isCall = isOTPFromCall(deliveryChannel);
  return (
    <ZTTextActionButton
      {...button}
      textButtonHeader={isCall ? header_via_voice_call : header}
      textButton={isCall ? label_via_voice_call : label}
      onPress={isCall ? onUseOtherMethods : onResend}
    />
  );
};
