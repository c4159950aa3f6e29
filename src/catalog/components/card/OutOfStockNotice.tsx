import { RecommendedOOSModal } from '@/catalog/components/quickAdd/RecommendedOOSModal';
import { loadProducts } from '@/catalog/requests/loadProducts';
import type { ProductRecord } from '@/contract/records/product';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { sortRecommendedProducts } from '@/goods/rules/products/orders';
import { isOutOfStock } from '@/goods/rules/products/stock';
import { useLoad } from '@/services/requests/useLoad';
import { PasensyaOOSModal } from '@/ui/modals/PasensyaOOSModal';

interface OutOfStockNoticeProps {
  product: ProductRecord;
  screenName?: string;
  subscribeProduct: (isFromDialog: boolean, productId: string) => void;
  onClose: () => void;
}

/**
 * Shown after a press on a product that is out of stock. The owner can choose another product, or ask the app to tell
 * them when the product is back.
 */
export const OutOfStockNotice = ({ product, screenName, subscribeProduct, onClose }: OutOfStockNoticeProps) => {
  const { substitutes = [] } = product;
  const { data, status } = useLoad(
    () => loadProducts({ input: GET_PRODUCTS_INPUT_PARAMS.ID, wanted: substitutes }),
    substitutes.length > 0 && substitutes.join(),
  );
  const items = sortRecommendedProducts(data?.items ?? [], substitutes).filter((item) => !isOutOfStock(item));
  if (items.length)
    return (
      <RecommendedOOSModal
        isVisible
        recommendedItems={items}
        productId={product.id}
        screenName={screenName}
        onCloseModal={onClose}
      />
    );
  const isWaiting = substitutes.length > 0 && status === 'loading';
  return (
    <PasensyaOOSModal
      visible={!isWaiting}
      productId={product.id}
      screenName={screenName}
      subscribeProduct={subscribeProduct}
      onCloseModal={onClose}
    />
  );
};
