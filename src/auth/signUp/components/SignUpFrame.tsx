import { AuthFrame, type AuthFrameProps } from '@/auth/components/AuthFrame';
import { totalSteps } from '@/profile/rules/profileUpgradeConstants';
import { Containers } from '@/ui/styles/containers';
import { ZTStepCounter } from './ZTStepCounter';

interface SignUpFrameProps extends AuthFrameProps {
  /** One of `stepCountProgress`; a screen beside the steps has none. */
  step?: number;
}

/** The frame of the sign-up's screens, with the steps between back and help. */
export const SignUpFrame = ({ step, ...frame }: SignUpFrameProps) => (
  <AuthFrame
    {...frame}
    textContainerStyles={step === undefined ? undefined : Containers.columnCenterCenter}
    customMidTextComponent={
      step === undefined ? undefined : () => <ZTStepCounter currentStep={step} totalSteps={totalSteps} />
    }
  />
);
