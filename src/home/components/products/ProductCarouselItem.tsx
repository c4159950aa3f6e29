import { useClickCarouselItem } from '@/analytics/events/carousels';
import { getCurrentTime } from '@/analytics/timing';
import { ZTProductCarouselCard } from '@/catalog/components/pieces/ZTProductCarouselCard';
import { getVariants } from '@/catalog/rules/cardState';
import type { ProductRecord } from '@/contract/records/product';
import { navigate, push } from '@/core/navigation';
import { updateCartWithLatestData } from '@/goods/components/adding/updateCartWithLatestData';

interface ProductCarouselItemProps {
  product: ProductRecord;
  index: number;
  carouselName?: string;
  /** Opens a new screen for the product, even if another product is open already. */
  isPushNavigation?: boolean;
  screenName?: string;
}

/** A product's card. A press opens the product with all its packs. */
export const ProductCarouselItem = ({
  product,
  index,
  carouselName = '',
  isPushNavigation = false,
  screenName,
}: ProductCarouselItemProps) => {
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const press = () => {
    const { id, mother_product_id, merchant_id = '', is_preloaded } = product;
    runEventClickCarouselItem({
      name_of_carousel: carouselName,
      carousel_position: index,
      merchant_id,
      carousel_item_clicked: mother_product_id || id,
      current_screen_name: screenName,
    });
    if (Number(is_preloaded) === 1) return;
    const open = isPushNavigation ? push : navigate;
    open('Product', {
      products: updateCartWithLatestData(getVariants(product)),
      index,
      ttiTimeStart: getCurrentTime(),
    });
  };
  return (
    <ZTProductCarouselCard product={product} index={index} productID={`home-list-product-${index}`} onPress={press} />
  );
};
