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
 * The left side of a header. Without a back button, an invisible cart takes its place, so that the title is in the
 * middle.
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
