import { customStyles } from '@/ui/styles/customStyles';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

const { buttonStyles, textStyles } = customStyles.smallOrangeButton;
const build = (appTheme: Palette) => ({
  buttonStyles: buttonStyles({ appTheme }),
  textStyles: textStyles({ appTheme }),
});

/** The look of the button in the cart's dialogs. */
export const useSmallOrangeButton = () => useStyles(build);
