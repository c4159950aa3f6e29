import { customStyles } from '@/ui/styles/customStyles';
import { createStyles } from '@/ui/theme/createStyles';

const { buttonStyles, textStyles } = customStyles.smallOrangeButton;
const useStyles = createStyles((appTheme) => ({
  buttonStyles: buttonStyles({ appTheme }),
  textStyles: textStyles({ appTheme }),
}));

/** The look of the button in the cart's dialogs. */
export const useSmallOrangeButton = () => useStyles();
