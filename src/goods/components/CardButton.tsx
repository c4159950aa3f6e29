import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { customStyles } from '@/ui/styles/customStyles';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface CardButtonProps {
  label: string;
  icon: string;
  onPress?: () => void;
  /** True for a less important button, such as "2 boxes in cart" or "Notify me". */
  isQuiet?: boolean;
  isLoading?: boolean;
  buttonTestID?: string;
}

/** The button at the foot of a product's card. */
export const CardButton = ({ label, icon, isQuiet = false, ...button }: CardButtonProps) => {
  const theme = useTheme();
  const styles = useStyles();
  return (
    <ZTButton
      label={label}
      buttonStyles={isQuiet ? styles.quiet : styles.outlined}
      textStyles={isQuiet ? styles.quietText : styles.outlinedText}
      iconComponent={<FAIcon icon={icon} size={16} color={isQuiet ? theme.textHigh : theme.primaryBase} />}
      {...button}
    />
  );
};

const size = { flexShrink: 1, minHeight: 44, paddingVertical: 4, paddingHorizontal: 16 };
const text = { flexShrink: 1, fontSize: 14, lineHeight: 20 };

const useStyles = createStyles((appTheme) => ({
  outlined: customStyles.largeButtonBorder.button({ appTheme, customStyles: { ...size, borderWidth: 1.5 } }),
  outlinedText: customStyles.largeButtonBorder.buttonText({ appTheme, customStyles: text }),
  quiet: customStyles.largeButton.buttonStyles({
    appTheme,
    customStyles: { ...size, backgroundColor: appTheme.highlight },
  }),
  quietText: customStyles.largeButton.textStyles({ appTheme, customStyles: { ...text, color: appTheme.textHigh } }),
}));
