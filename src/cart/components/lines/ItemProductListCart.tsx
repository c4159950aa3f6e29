import { BundleInCart } from '@/cart/components/bundle/BundleInCart';
import { isItemUptradeBundle } from '@/cart/rules/uptrade';
import { screenTexts as texts } from '@/cart/screenTexts';
import { useCartDataPerMerchant } from '@/cart/state/useCartDataPerMerchant';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import type { CartProductEntry } from '@/contract/records/cart';
import { screenNames } from '@/contract/screenNames';
import { Separator } from '@/ui/components/Separator';
import { ZTEmptyList } from '@/ui/components/ZTEmptyList';
import { ZTEmptyCart } from '@/ui/illustrations/ZTEmptyCart';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { ItemInCart } from './ItemInCart';
import { MinQtyWarning } from './MinQtyWarning';

/** What the cart holds of one supplier. */
export const ItemProductListCart = ({ merchantId }: { merchantId: string }) => {
  const { productList, areSKUsMetMinOrderQty } = useCartDataPerMerchant({ merchantId });
  const { navigateToMerchantHome } = useMerchant({ merchant_id: merchantId });
  return (
    <>
      <MinQtyWarning showWarning={!areSKUsMetMinOrderQty} />
      <ZTFlatList
        data={productList}
        keyExtractor={keyOf}
        renderItem={draw}
        ItemSeparatorComponent={Line}
        keyboardShouldPersistTaps="handled"
        emptyListContainerStyles={empty}
        ListEmptyComponent={
          <ZTEmptyList
            picture={<ZTEmptyCart />}
            message={texts.EMPTY_SUPPLIER_CART}
            displayButton
            buttonLabel={texts.ADD_ITEMS}
            onButtonPress={() => navigateToMerchantHome()}
          />
        }
      />
    </>
  );
};

const keyOf = ({ productInfo }: CartProductEntry) => productInfo.id;
const draw = ({ item, index }: { item: CartProductEntry; index: number }) =>
  isItemUptradeBundle(item.productInfo) ? (
    <BundleInCart item={item} currentScreen={screenNames.KartActivity} removeable />
  ) : (
    <ItemInCart item={item} index={index} currentScreen={screenNames.KartActivity} />
  );
const Line = () => <Separator height={1} marginLeft={14} marginRight={14} />;
const empty = { paddingVertical: 24 };
