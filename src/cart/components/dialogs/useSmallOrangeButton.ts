import { customStyles } from '@/ui/styles/customStyles';
import { createStyles } from '@/ui/theme/createStyles';

const { buttonStyles, textStyles } = customStyles.smallOrangeButton;

/** The look of the button in the cart's dialogs. */
export const useSmallOrangeButton = createStyles((appTheme) => ({
  buttonStyles: buttonStyles({ appTheme }),
  textStyles: textStyles({ appTheme }),
}));
