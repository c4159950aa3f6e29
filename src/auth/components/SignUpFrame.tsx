import { totalSteps } from '@/account/rules/profileUpgradeConstants';
import { Containers } from '@/ui/styles/containers';
import { AuthFrame, type AuthFrameProps } from './AuthFrame';
import { ZTStepCounter } from './ZTStepCounter';

interface SignUpFrameProps extends AuthFrameProps {
  /** One of `stepCountProgress`; a screen beside the steps has none. */
  step?: number;
}

/** The frame of the sign-up's screens, with the steps between back and help. */
export const SignUpFrame = ({ step, ...frame }: SignUpFrameProps) => (
  <AuthFrame
    {...frame}
    textContainerStyles={Containers.columnCenterCenter}
    customMidTextComponent={
      step === undefined ? undefined : () => <ZTStepCounter currentStep={step} totalSteps={totalSteps} />
    }
  />
);
