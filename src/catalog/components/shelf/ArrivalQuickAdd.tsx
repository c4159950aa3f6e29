import { ProductQuickAdd } from '@/catalog/components/card/ProductQuickAdd';
import type { RouteParams } from '@/core/routes';
import { useNavigation } from '@/core/useNavigation';

interface ArrivalQuickAddProps {
  params: RouteParams<'ProductShelfUI'>;
  screenName: string;
}

/** The sheet for adding a product to the cart. It is open at once if the shelf was opened with `showQuickAddCart`. */
export const ArrivalQuickAdd = ({ params, screenName }: ArrivalQuickAddProps) => {
  const navigation = useNavigation();
  const { showQuickAddCart, product, variants = [], isAlreadyInCart = false } = params;
  if (!showQuickAddCart || !product) return null;
  return (
    <ProductQuickAdd
      product={{ ...product, wholesaleItems: variants.filter(({ id }) => id !== product.id) }}
      isAlreadyInCart={isAlreadyInCart}
      screenName={screenName}
      onDone={() => navigation.setParams({ showQuickAddCart: false })}
    />
  );
};
