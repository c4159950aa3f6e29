import { sections } from '@/contract/names/analyticsNames';
import { AppConfigContext } from '@/core/appConfigContext';
import { slot } from '@/core/slots';
import { useShared } from '@/core/state/sharedContext';
import { testIdSuffixes } from '@/ui/testIds';
import { BackButton } from './BackButton';
import { HeaderCustomButton, type HeaderCustomButtonProps } from './HeaderCustomButton';
import type { HeaderTheme } from './headerTheme';
import type { CartButtonProps } from './slots';

export interface CartButtonHandlerProps
  extends Pick<
    CartButtonProps,
    'showCartButton' | 'cartTextStyles' | 'cartSize' | 'isBigCart' | 'screenName' | 'onPressCartButton'
  > {
  showBackButton?: boolean;
  /** Shows the screen's own button in place of the cart. */
  showCustomButton?: boolean;
  customButtonProps?: HeaderCustomButtonProps;
  headerTheme: HeaderTheme;
  cartTestID?: string;
  /** Leaves an empty space on the right, as wide as the back button, so that the title is in the middle. */
  showTransparentBackButtonInRight?: boolean;
  cartIconColor?: CartButtonProps['iconColor'];
  cartTextBackgroundColor?: CartButtonProps['textBackground'];
  cartTextColor?: CartButtonProps['textColor'];
  cartContainerStyles?: CartButtonProps['cartContainerStyles'];
}

/** The right side of a header: the screen's own button, the cart, or an empty space. */
export const CartButtonHandler = ({
  showBackButton,
  showCartButton,
  showCustomButton,
  customButtonProps = {},
  headerTheme,
  cartSize = 18,
  isBigCart = false,
  cartTestID = '',
  showTransparentBackButtonInRight = false,
  cartIconColor,
  cartTextBackgroundColor,
  cartTextColor,
  cartContainerStyles,
  screenName = '',
  ...others
}: CartButtonHandlerProps) => {
  const areProductsShown = useShared(
    AppConfigContext,
    ({ vantiroConfig }) => vantiroConfig.bottomTabs.products?.visible,
  );
  const isCartShown = Boolean(showCartButton && areProductsShown);
  const { iconName } = customButtonProps;
  if (showCustomButton) {
    return (
      <HeaderCustomButton
        color={headerTheme.buttonColor}
        testID={`${cartTestID}-${typeof iconName === 'string' ? iconName : ''}`}
        {...customButtonProps}
      />
    );
  }
  if (showBackButton && !isCartShown) {
    return <BackButton opaqueBackButton={showTransparentBackButtonInRight} screenName={screenName} />;
  }
  const CartButton = slot('CartButton');
  return CartButton ? (
    <CartButton
      {...others}
      showCartButton={isCartShown}
      section={sections.TOP_NAVIGATION}
      iconColor={cartIconColor || headerTheme.buttonColor}
      cartSize={cartSize}
      isBigCart={isBigCart}
      cartTestId={`${cartTestID}-${testIdSuffixes.HEADER.MY_CART}`}
      screenName={screenName}
      textBackground={cartTextBackgroundColor}
      textColor={cartTextColor}
      cartContainerStyles={cartContainerStyles}
    />
  ) : null;
};
