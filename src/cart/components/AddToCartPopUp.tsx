import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { checkoutSlice } from '@/checkout/state/checkoutSlice';
import { screenNames } from '@/contract/names/screenNames';
import type { CartProductEntry } from '@/contract/records/cart';
import { withWholeSizes } from '@/core/values/textHelpers';
import { isBundle } from '@/goods/rules/products/items';
import { productQuantitySlice } from '@/goods/state/productQuantitySlice';
import { texts } from '@/goods/texts';
import { ZTFlashMessage } from '@/ui/overlays/ZTFlashMessage';
import { hidePopUp, useCartPopUpTimer } from './useCartPopUpTimer';

const cartScreens: readonly string[] = [screenNames.KartActivity, screenNames.MyCart];

const titleOf = ({ quantity = 0, fromCashbackBundle, productInfo }: CartProductEntry) => {
  if (fromCashbackBundle) return `${quantity} Promo Bundle`;
  const bundles = quantity > 1 ? 'bundles' : 'bundle';
  const unit = isBundle(productInfo) ? bundles : (productInfo.format ?? '');
  const name = withWholeSizes(productInfo.display_name, productInfo.size);
  return `${texts.PAK} ${quantity} ${unit && `${unit} of `}${name} `;
};

/**
 * Shows a message for each product that the last tap put into the cart. It stays hidden in the cart while the cart
 * shows its own message.
 */
export const AddToCartPopUp = ({ position = 'top' }: { position?: 'top' | 'bottom' }) => {
  const { showPopUp, popUpDetails } = useSelector(productQuantitySlice.selectors.all);
  useCartPopUpTimer(popUpDetails);
  const isToldByCart = useSelector(checkoutSlice.selectors.showCartFlashMessage);
  const isInCart = cartScreens.includes(useSelector(screensHistorySlice.selectors.currentScreen));
  if (!showPopUp || (isToldByCart && isInCart)) return null;
  return (
    <View style={[styles.messages, styles[position]]}>
      {popUpDetails.map((entry) => (
        <ZTFlashMessage
          key={entry.productInfo.id}
          title={titleOf(entry)}
          numberOfLines={2}
          message={texts.WAS_ADDED_TO_YOUR_ORDER}
          show
          onClose={hidePopUp}
        />
      ))}
    </View>
  );
};

const styles = {
  messages: { position: 'absolute', left: 10, right: 10, pointerEvents: 'box-none' },
  top: { top: 56 },
  bottom: { bottom: 64, flexDirection: 'column-reverse' },
} as const;
