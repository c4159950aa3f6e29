import { texts } from '@/catalog/texts';
import { appStrings } from '@/core/appStrings';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface AddButtonProps {
  onPress?: () => void;
  isAdding?: boolean;
}

/** The button at the bottom of a small product card. It adds the product to the cart. */
export const AddButton = ({ onPress, isAdding = false }: AddButtonProps) => {
  const styles = useStyles();
  return (
    <ZTButton
      label={isAdding ? texts.ADDING : appStrings.ADD_TO_CART}
      onPress={onPress}
      isDisabled={isAdding}
      buttonStyles={[styles.strip, isAdding && styles.adding]}
      textStyles={styles.label}
    />
  );
};

const useStyles = createStyles((theme) => ({
  strip: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: theme.accentBase,
  },
  adding: { opacity: 0.8 },
  label: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'center', color: theme.colorBGTextHigh },
}));
