import { appStrings } from '@/core/appStrings';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { ZTButtonProps } from '@/ui/buttons/ZTButton';

interface SignupNextButtonProps extends Pick<ZTButtonProps, 'isLoading' | 'buttonTestID'> {
  onPress: () => void;
  enableNextButton: boolean;
  /** Despite its name, it runs each time the button is rendered, not when the owner presses the button. */
  handleNextButton?: () => void;
  title?: string;
}

export const SignupNextButton = ({
  onPress,
  enableNextButton,
  handleNextButton,
  title,
  ...others
}: SignupNextButtonProps) => {
  handleNextButton?.();
  return (
    <LargeButton {...others} label={title || ` ${appStrings.NEXT} `} onPress={onPress} isDisabled={!enableNextButton} />
  );
};
