import { AuthFrame, type AuthFrameProps } from '@/auth/components/AuthFrame';
import { totalSteps } from '@/profile/rules/profileUpgradeConstants';
import { Containers } from '@/ui/styles/containers';
import { ZTStepCounter } from './ZTStepCounter';

interface SignUpFrameProps extends AuthFrameProps {
  /** One of `stepCountProgress`. Leave it out on a screen that isn't one of the steps. */
  step?: number;
}

/** The frame of the sign-up's screens. It shows the steps between the back button and the help button. */
export const SignUpFrame = ({ step, ...frame }: SignUpFrameProps) => (
  <AuthFrame
    {...frame}
    textContainerStyles={step === undefined ? undefined : Containers.columnCenterCenter}
    customMidTextComponent={
      step === undefined ? undefined : () => <ZTStepCounter currentStep={step} totalSteps={totalSteps} />
    }
  />
);
