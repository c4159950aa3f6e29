import { texts } from '@/catalog/texts';
import { appStrings } from '@/core/appStrings';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface AddButtonProps {
  onPress?: () => void;
  isAdding?: boolean;
  /** Says how much of the product is in the cart already. The button then shows this and can't be pressed. */
  cartLabel?: string;
}

/** The button at the bottom of a small product card. It adds the product to the cart. */
export const AddButton = ({ onPress, isAdding = false, cartLabel = '' }: AddButtonProps) => {
  const styles = useStyles();
  const isInCart = cartLabel !== '';
  return (
    <ZTButton
      label={isAdding ? texts.ADDING : cartLabel || appStrings.ADD_TO_CART}
      onPress={onPress}
      isDisabled={isAdding || isInCart}
      buttonStyles={[styles.strip, isInCart && styles.inCart, isAdding && styles.adding]}
      textStyles={[styles.label, isInCart && styles.cartLabel]}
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
  inCart: { opacity: 1, backgroundColor: theme.highlight },
  adding: { opacity: 0.8 },
  label: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'center', color: theme.colorBGTextHigh },
  cartLabel: { color: theme.textHigh },
}));
