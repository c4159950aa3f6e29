import { customStyles } from '@/ui/styles/customStyles';
import { createStyles } from '@/ui/theme/createStyles';
import { ZTButton, type ZTButtonProps } from './ZTButton';

interface LargeButtonProps extends ZTButtonProps {
  /** Draws the button without a background. Set this for a second button beside the main one. */
  isPlain?: boolean;
}

/** The button at the bottom of a screen, sheet or dialog. */
export const LargeButton = ({ isPlain = false, buttonStyles, textStyles, ...others }: LargeButtonProps) => {
  const styles = useStyles();
  return (
    <ZTButton
      {...others}
      buttonStyles={[isPlain ? styles.plain : styles.filled, buttonStyles]}
      textStyles={[isPlain ? styles.plainLabel : styles.label, textStyles]}
    />
  );
};

const { buttonStyles: dress, textStyles: write } = customStyles.largeButton;
const useStyles = createStyles((appTheme) => ({
  filled: dress({ appTheme }),
  label: write({ appTheme }),
  plain: dress({ appTheme, customStyles: { backgroundColor: appTheme.transparent } }),
  plainLabel: write({ appTheme, customStyles: { color: appTheme.primaryBase } }),
}));
