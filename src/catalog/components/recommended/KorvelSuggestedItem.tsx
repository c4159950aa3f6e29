import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { click_item_card } from '@/analytics/events/browsing';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { korvelSuggestedClickItemCard, korvelSuggestedItemAddToCartEvent } from '@/analytics/events/suggestedItems';
import { screenHistory } from '@/analytics/screenHistory';
import { useCartLabel } from '@/catalog/components/card/useCartLabel';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { AddButton } from '@/catalog/components/pieces/AddButton';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { OrderingMerchant } from '@/catalog/components/pieces/OrderingMerchant';
import { SKUDetailsView } from '@/catalog/components/pieces/SKUDetailsView';
import { setShowCartFlashMessage, setShowCartFlashMessageTitle } from '@/checkout/state/checkoutSlice';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { dispatch, read } from '@/core/state/store';
import { tokaraRoundedDown } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { resolveProductTag } from '@/core/values/products';
import { withWholeSizes } from '@/core/values/textHelpers';
import { cartSize } from '@/goods/components/adding/addToCartEvent';
import { onAddToCart } from '@/goods/components/adding/onAddToCart';
import { getVouchersApplied } from '@/goods/rules/deals/evaluation/appliedVouchers';
import { computeRebates } from '@/goods/rules/deals/rebates';
import { getProductName } from '@/goods/rules/products/getProductName';
import { computeItemPriceDiscounts, getProductCategorySubCategory } from '@/goods/rules/products/items';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { Pressable } from '@/ui/buttons/pressables';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface KorvelSuggestedItemProps {
  item: ProductRecord;
  /** True in a row that scrolls sideways. Three cards then fit on the screen instead of two. */
  horizontal?: boolean;
  index?: number;
}

const tellAdded = (product: ProductRecord, cartAmount: number) => {
  korvelSuggestedItemAddToCartEvent({
    product,
    cartAmount,
    displayNameUI: product.display_name,
    promotionRebate: tokaraRoundedDown(computeRebates({ ...product, quantity: 1 }).promoRebate),
    vouchers: getVouchersApplied({ sku: product, isIncludeCRP: true, isIncludeSKUDiscount: true }),
    currentScreen: screenHistory().currentScreen,
    ...getProductCategorySubCategory(product, read(productCategoriesSlice.selectors.categories)),
  });
};

/** A suggested product. One press adds its minimum quantity to the cart. */
export const KorvelSuggestedItem = ({ item, horizontal = false, index = 0 }: KorvelSuggestedItemProps) => {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const [isAdding, setIsAdding] = useState(false);
  const { merchant } = useMerchant({ merchant_id: item.merchant_id });
  const cartLabel = useCartLabel([item]);
  const { runEventClickCarouselItem } = useClickCarouselItem();

  const add = () => {
    const product = { ...item, quantity: toNumber(item.min_qty) || 1 };
    const cartAmount = toNumber(cartSize(item.merchant_id));
    return onAddToCart({
      product,
      setIsAdding,
      addToCartEventCb: () => {
        dispatch(setShowCartFlashMessageTitle(withWholeSizes(getProductName(item), item.size)));
        dispatch(setShowCartFlashMessage(true));
        tellAdded(product, cartAmount);
      },
    });
  };

  const tellPressed = () => {
    const { currentScreen } = screenHistory();
    const { id, mother_product_id, merchant_id = '', promoData, isHide, is_available, is_new } = item;
    if (horizontal) {
      const pressed = String(mother_product_id || id || '');
      return runEventClickCarouselItem({
        carousel_item_clicked: pressed,
        name_of_carousel: pressed,
        carousel_position: String(index),
        merchant_id,
        current_screen_name: currentScreen,
      });
    }
    korvelSuggestedClickItemCard({
      clickItemCardEvent: click_item_card,
      product: item,
      productTag: resolveProductTag({ promoData, skuHide: isHide ?? '0', skuAvailable: is_available, is_new }),
      cartAmount: toNumber(cartSize(merchant_id)),
      index,
      screenName: currentScreen,
    });
  };

  return (
    <View style={[styles.card, { width: horizontal ? (width - 60) / 3 : '48%' }]}>
      {/* A press on the picture opens nothing. So for screen readers, the picture isn't a button. */}
      <Pressable accessible={false} focusable={false} onPress={tellPressed}>
        <ImageThumbnail
          type="products"
          section="horizontal_list"
          image={item.image}
          brand_image={item.brand_image}
          isSKUOutOfStock={item.isTotalOutOfStock === true}
          customStyles={styles.picture}
        />
        <View style={styles.details}>
          <SKUDetailsView product={item} isPromoProduct={computeItemPriceDiscounts(item)?.isPromoProduct} />
        </View>
      </Pressable>
      <View style={styles.foot}>
        <OrderingMerchant merchant={merchant} merchantStyles={styles.merchant} customStyles={styles.supplier} />
        <AddButton onPress={add} isAdding={isAdding} cartLabel={cartLabel} />
      </View>
      <LoadingModal show={isAdding} message={appStrings.LOADING_PLEASE_WAIT} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    justifyContent: 'space-between',
    marginBottom: 16,
    ...cardEdge(theme),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: theme.surface,
  },
  picture: { height: 96, borderWidth: 0, borderRadius: 0 },
  details: { paddingVertical: 8, paddingHorizontal: 10 },
  foot: { gap: 8 },
  supplier: { gap: 8, paddingHorizontal: 10 },
  merchant: { maxWidth: 120, ...TextSize.note },
}));
