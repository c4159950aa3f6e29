import { useClickCarouselItem } from '@/analytics/events/carousels';
import { myCartSlice } from '@/cart/state/myCartSlice';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { getVariants } from '@/catalog/rules/cardState';
import { productPlaceParameters } from '@/catalog/rules/listParameters';
import { getMerchant } from '@/catalog/rules/merchants/merchantHelpers';
import { updateActiveMerchant } from '@/catalog/state/activeMerchantSlice';
import { DataContext } from '@/catalog/state/dataContext';
import { productCategoriesSlice } from '@/catalog/state/productCategoriesSlice';
import type { ProductRecord } from '@/contract/records/product';
import { navigate, push } from '@/core/navigation';
import { dispatch, read } from '@/core/state/store';

interface OrderItemAgainCarouselItemProps {
  product: ProductRecord;
  index: number;
  carouselName?: string;
  isPushNavigation?: boolean;
  orderAgainSkuID?: string;
  screenName?: string;
}

/** Opens its category with the sheet that adds it. */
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
