import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { setUserAttributes } from '@/analytics/userIdentity';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import type { CartButtonProps } from '@/ui/header/slots';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getRegularIcon, getSolidIcon } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';
import { CartText } from './CartText';
import { openCart } from './openCart';

/** The cart's button in a header, with the cart's total. */
export const CartButton = ({
  showCartButton,
  transparent,
  cartSize = 18,
  iconColor,
  isBigCart,
  isOutline,
  textBackground,
  textColor,
  cartTextStyles,
  cartContainerStyles,
  cartTestId,
  screenName = '',
  section = '',
  onPressCartButton = openCart,
}: CartButtonProps) => {
  const theme = useTheme();
  const { amount } = useCartDataPerMerchant();
  const cart = useSelector(myCartSlice.selectors.all);
  // Report each change of the cart, even if the total stays the same.
  useEffect(() => setUserAttributes({ attributes: { cart_amount: amount } }), [cart]);

  const styling = { amount, isOutline, cartTextStyles };
  if (!showCartButton) {
    return transparent ? (
      <View style={[styles.button, cartContainerStyles]} aria-hidden>
        <FAIcon icon={iconNames.SHOPPING_BASKET} size={cartSize} color={theme.overlay} />
        <CartText {...styling} color={theme.overlay} textColor={theme.overlay} textBackground={theme.overlay} />
      </View>
    ) : null;
  }
  const press = () => {
    click_button({
      parameters: {
        button_name: ButtonNames.HEADER.cart,
        current_screen_name: screenName || screenHistory().currentScreen,
        section,
      },
    });
    onPressCartButton();
  };
  const isEmpty = amount === 0;
  // Use the colour of the header's other buttons, because no fixed colour is readable on every header.
  const color = iconColor || theme.primaryBase;
  return (
    <TouchableOpacity
      style={[styles.button, cartContainerStyles]}
      onPress={press}
      accessibilityRole="button"
      accessibilityLabel={isEmpty ? appStrings.MY_CART : `${appStrings.MY_CART}, ${getFormattedPesos(amount)}`}
      {...getID(cartTestId)}
    >
      <FAIcon icon={(isEmpty ? getRegularIcon : getSolidIcon)(iconNames.CART_SHOPPING)} size={cartSize} color={color} />
      {isBigCart && isEmpty ? null : (
        <CartText {...styling} textBackground={textBackground} textColor={textColor} color={color} />
      )}
    </TouchableOpacity>
  );
};

const styles = {
  button: { ...Containers.columnCenterCenter, minWidth: 60, minHeight: 44, paddingHorizontal: 4 },
} as const;
