import { memo } from 'react';
import { useSelector } from 'react-redux';
import { BundleInCart } from '@/cart/components/bundle/BundleInCart';
import { screenTexts as texts } from '@/cart/screenTexts';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { isItemUptradeBundle } from '@/goods/rules/cart/lines/uptrade';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { useLineIds } from '@/goods/state/useLineIds';
import { Separator } from '@/ui/components/Separator';
import { ZTEmptyCart } from '@/ui/illustrations/ZTEmptyCart';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { ItemInCart } from './ItemInCart';
import { MinQtyWarning } from './MinQtyWarning';

/** The cart's products from one supplier. If a quantity changes, only the line of that product renders again. */
export const ItemProductListCart = memo(({ merchantId }: { merchantId: string }) => {
  const { navigateToMerchantHome } = useMerchant({ merchant_id: merchantId });
  return (
    <>
      <MinimumCheck merchantId={merchantId} />
      <ZTFlatList
        data={useLineIds(merchantId)}
        keyExtractor={keyOf}
        renderItem={draw}
        initialNumToRender={3}
        ItemSeparatorComponent={Line}
        emptyListContainerStyles={empty}
        ListEmptyComponent={
          <ZTEmptyList
            picture={<ZTEmptyCart />}
            message={texts.EMPTY_SUPPLIER_CART}
            displayButton
            buttonLabel={appStrings.ADD_ITEMS}
            onButtonPress={() => navigateToMerchantHome()}
          />
        }
      />
    </>
  );
});

const MinimumCheck = ({ merchantId }: { merchantId: string }) => (
  <MinQtyWarning showWarning={!useCartDataPerMerchant({ merchantId }).areSKUsMetMinOrderQty} />
);

const currentScreen = screenNames.KartActivity;

const CartLine = ({ id, index }: { id: string; index: number }) => {
  const item = useSelector((state: object) => myCartSlice.selectors.objProductList(state)[id]);
  if (!item) return null;
  return isItemUptradeBundle(item.productInfo) ? (
    <BundleInCart item={item} currentScreen={currentScreen} removeable />
  ) : (
    <ItemInCart item={item} index={index} currentScreen={currentScreen} />
  );
};

const keyOf = (id: string) => id;
const draw = ({ item, index }: { item: string; index: number }) => <CartLine id={item} index={index} />;
const Line = () => <Separator height={1} marginLeft={14} marginRight={14} />;
const empty = { paddingVertical: 24 };
