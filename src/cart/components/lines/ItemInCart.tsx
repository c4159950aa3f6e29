import { memo, useState } from 'react';
import { View } from 'react-native';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { ConfigContentCard } from '@/catalog/components/pieces/ConfigContentCard';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { dispatch } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { withoutSize, withWholeSizes } from '@/core/values/textHelpers';
import { changeLine, type SetProductsList } from '@/goods/components/adding/changeLine';
import { quantityLimits } from '@/goods/rules/cart/lines/lineQuantity';
import { isBuyCustomListSource } from '@/goods/rules/deals/kinds';
import { isSKUConfigOOS } from '@/goods/rules/products/shownStock';
import { removeFromCart } from '@/goods/state/myCartSlice';
import { useAreDealsLoading } from '@/goods/state/useAreDealsLoading';
import { sharedModals } from '@/ui/modals/sharedModals';
import { createStyles } from '@/ui/theme/createStyles';
import { isPickList } from './isPickList';
import { handleLeanplumRemoveFromCart } from './lineEvents';
import { ProductDetails } from './ProductDetails';

interface ItemInCartProps {
  item: CartProductEntry;
  index?: number;
  /** Set by a screen that has its own list of products. The owner then changes this list, not the cart. */
  setProductsList?: SetProductsList;
  removeFromCartAction?: (productId: string) => void;
  /**
   * Runs if the owner tries to go below the minimum quantity, and then decides to keep the product. The product then
   * has the minimum quantity.
   */
  cancelRemoveFromCartAction?: (productId: string) => void;
  currentScreen?: string;
  /** The part of the app that shows this line, as a `VoucherSource`. */
  config?: string;
  onQtyInteraction?: () => void;
}

const { CartRemoveItemModal } = sharedModals;

/** Takes the size out of the name, because the size is shown under the name, with the pack. */
const nameAndSize = ({ variant_name, trade_name, display_name = '', size = '', format, is_single }: ProductRecord) => {
  const name = variant_name || trade_name || display_name;
  return {
    name: withWholeSizes(withoutSize(name, size)),
    size: [size, !is_single && format].filter(Boolean).join(' · '),
  };
};

/** One product of a cart, or of a list from which a cart is filled. */
export const ItemInCart = memo((props: ItemInCartProps) => {
  const { item, index, setProductsList, removeFromCartAction, cancelRemoveFromCartAction } = props;
  const { currentScreen, config, onQtyInteraction } = props;
  const styles = useStyles();
  const [asked, setAsked] = useState<'removal' | 'minimum'>();
  const { productInfo: product } = item;
  const { id, merchant_id } = product;
  // True if the deals were still loading when the line appeared. The line then keeps its height when the deals appear.
  const [keepsHeight] = useState(useAreDealsLoading() && isEmpty(product.promoData));
  const { merchant } = useMerchant({ merchant_id });
  const isCompact = isBuyCustomListSource(config);
  const { name, size } = nameAndSize(product);

  const remove = () => {
    setAsked(undefined);
    handleLeanplumRemoveFromCart(product);
    if (setProductsList) removeFromCartAction?.(id);
    else dispatch(removeFromCart({ productId: id }));
  };
  const onCancelRemoveIteminCartMinItem = async () => {
    await changeLine({ item, quantity: quantityLimits(product).minimum, setProductsList, isChecked: true });
    cancelRemoveFromCartAction?.(id);
    setAsked(undefined);
  };

  return (
    <View style={[styles.line, isCompact && styles.compactLine]}>
      <View style={styles.row}>
        <ImageThumbnail
          type="products"
          section="cart"
          image={product.image}
          brand_image={product.brand_image}
          isSKUOutOfStock={isSKUConfigOOS(product)}
          customStyles={isCompact ? styles.compactPicture : styles.picture}
          loaderSize={24}
        />
        <ProductDetails
          item={item}
          index={index}
          productName={name}
          size={isCompact ? '' : size}
          onShowModal={() => setAsked('removal')}
          onBeforeModalTrigger={() => setAsked('minimum')}
          showModalBeforeRemove={!isPickList(currentScreen, config)}
          isZentaro={merchant.isZentaro}
          isShowMinQtyNudge={toNumber(product.min_qty) > 1}
          setProductsList={setProductsList}
          currentScreen={currentScreen}
          config={config}
          keepsHeight={keepsHeight}
          onQtyInteraction={onQtyInteraction}
        />
      </View>
      <ConfigContentCard
        product={product}
        quantity={item.quantity}
        containerStyles={styles.note}
        keepsHeight={keepsHeight}
      />
      {asked && (
        <CartRemoveItemModal
          cartProduct={item}
          currentScreenName={currentScreen}
          onConfirmRemove={remove}
          onCancelRemove={asked === 'minimum' ? onCancelRemoveIteminCartMinItem : () => setAsked(undefined)}
        />
      )}
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  line: { gap: 8, paddingVertical: 12, paddingHorizontal: 14, backgroundColor: theme.surface },
  compactLine: { paddingVertical: 8 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 64, height: 64 },
  compactPicture: { width: 48, height: 48, borderWidth: 0 },
  note: { borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: theme.highlight },
}));
