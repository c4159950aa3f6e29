import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/components/LargeButton';

interface SignupNextButtonProps {
  onPress: () => void;
  enableNextButton: boolean;
  /** Runs each time the button is drawn. */
  handleNextButton?: () => void;
  title?: string;
}

/** Leads to the next step of the sign-up. */
export const SignupNextButton = ({ onPress, enableNextButton, handleNextButton, title }: SignupNextButtonProps) => {
  handleNextButton?.();
  return (
    <LargeButton
      label={title || ` ${appStrings.NEXT} `}
      onPress={onPress}
      isDisabled={!enableNextButton}
      buttonTestID="sign-up-next-btn"
    />
  );
};
