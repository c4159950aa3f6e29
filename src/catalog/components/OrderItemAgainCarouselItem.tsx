import { useClickCarouselItem } from '@/analytics/events/carousels';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { getVariants } from '@/catalog/rules/cardState';
import { productPlaceParameters } from '@/catalog/rules/listParameters';
import type { ProductRecord } from '@/contract/records/product';
import { navigate, push } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { updateActiveMerchant } from '@/goods/state/activeMerchantSlice';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';

interface OrderItemAgainCarouselItemProps {
  product: ProductRecord;
  index: number;
  carouselName?: string;
  isPushNavigation?: boolean;
  orderAgainSkuID?: string;
  screenName?: string;
}

/**
 * A product that the store has ordered before. A press opens the product's category, and then a sheet for adding the
 * product to the cart.
 */
export const OrderItemAgainCarouselItem = ({
  product,
  index,
  carouselName = '',
  isPushNavigation = false,
  orderAgainSkuID,
  screenName,
}: OrderItemAgainCarouselItemProps) => {
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const press = () => {
    const { id, mother_product_id, merchant_id = '' } = product;
    runEventClickCarouselItem({
      name_of_carousel: carouselName,
      carousel_position: index,
      merchant_id,
      carousel_item_clicked: mother_product_id || id,
      current_screen_name: screenName,
    });
    dispatch(updateActiveMerchant(getMerchant(merchant_id, DataContext.get().merchants) ?? { id: '' }));
    const variants = getVariants(product);
    const cart = read(myCartSlice.selectors.objProductList);
    const open = isPushNavigation ? push : navigate;
    open('ProductShelfUI', {
      ...productPlaceParameters(product, read(productCategoriesSlice.selectors.categories)),
      showQuickAddCart: true,
      product,
      variants,
      isAlreadyInCart: variants.some((pack) => pack.id in cart),
    });
  };
  return (
    <ZTProductCarouselCard product={product} index={index} productID={orderAgainSkuID} showMerchant onPress={press} />
  );
};
