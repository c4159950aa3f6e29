import { isOTPFromCall } from '@/auth/rules/otpHelpers';
import { verifyOtpTexts } from '@/auth/rules/verifyOtpTexts';
import { ZTTextActionButton, type ZTTextActionButtonProps } from '@/ui/buttons/ZTTextActionButton';

interface ResendCodeProps extends Pick<ZTTextActionButtonProps, 'showTime' | 'timerRunOutHandler' | 'testID'> {
  /** By what way the first code came. */
  deliveryChannel?: string;
  onResend: () => void;
  onUseOtherMethods: () => void;
}

const { header, label, header_via_voice_call, label_via_voice_call } = verifyOtpTexts.resendButton;

/** Sends a new code. Whoever has had a call is led to the other ways instead. */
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
