import { useState } from 'react';
import { getCartBonusRecoProducts } from '@/catalog/rules/recommendations/products';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { CART_BONUS_CATEGORY } from '@/goods/rules/categories/builtInCategories';
import { productsSlice } from '@/goods/state/productsSlice';
import { readCartData } from '@/goods/state/useCartDataPerMerchant';
import { PreCheckoutBottomSheet } from './PreCheckoutBottomSheet';
import { QuickCheckout } from './QuickCheckout';

const openCart = () => navigate('Cart', { screen: 'OrderHome' });

/**
 * Finds products that help the owner to reach the cart bonus. Only products from the shop of the app's maker count
 * towards this bonus.
 */
const findBonusProducts = () => {
  const { objProductList, cartBonusAmount } = readCartData(envConfig.ZT_DEFAULT_MERCHANT_ID);
  const isReached = cartBonusAmount >= CART_BONUS_CATEGORY.cartBonusTargetAmount;
  if (!isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED) || isEmpty(objProductList) || isReached) return undefined;
  const found = getCartBonusRecoProducts({ products: read(productsSlice.selectors.products), objProductList });
  return found.products.length ? found : undefined;
};

/** The checkout bar of a shelf. Its button opens a sheet with products for the cart bonus, or else the cart. */
export const ShelfCheckout = ({ merchant, screenName }: { merchant: MerchantRecord; screenName: string }) => {
  const [missing, setMissing] = useState<ReturnType<typeof findBonusProducts>>();
  const checkOut = () => {
    const found = findBonusProducts();
    if (found) setMissing(found);
    else openCart();
  };
  // Without a supplier, the bar would show the total of all carts.
  if (!merchant.id) return null;
  return (
    <>
      <QuickCheckout screenName={screenName} onPressCheckout={checkOut} />
      {missing ? (
        <PreCheckoutBottomSheet
          recommendation={missing}
          merchant={merchant}
          screenName={screenName}
          onPressClose={() => setMissing(undefined)}
          onPressCTA={openCart}
        />
      ) : null}
    </>
  );
};
