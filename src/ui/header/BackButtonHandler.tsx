import { slot } from '@/core/slots';
import { BackButton, type BackButtonProps } from './BackButton';
import type { HeaderTheme } from './headerTheme';
import './slots';

export interface BackButtonHandlerProps
  extends Pick<
    BackButtonProps,
    'showBackButton' | 'iconName' | 'iconText' | 'otherBackClickParams' | 'testID' | 'screenName'
  > {
  onPressBack?: () => void;
  headerTheme: HeaderTheme;
  showCartButton?: boolean;
  showSearchButton?: boolean;
}

/**
 * The left side of a header: the back button. Where a title stands in the middle, `showCartButton` keeps the room of the
 * cart at the right.
 */
export const BackButtonHandler = ({
  showBackButton,
  onPressBack,
  headerTheme,
  showCartButton,
  showSearchButton,
  ...others
}: BackButtonHandlerProps) => {
  if (showBackButton) {
    return <BackButton {...others} showBackButton onPress={onPressBack} color={headerTheme.buttonColor} />;
  }
  const CartButton = slot('CartButton');
  return CartButton && showCartButton && !showSearchButton ? <CartButton transparent /> : null;
};
