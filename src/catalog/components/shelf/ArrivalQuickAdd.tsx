import { ProductQuickAdd } from '@/catalog/components/card/ProductQuickAdd';
import type { RouteParams } from '@/core/routes';
import { useNavigation } from '@/core/useNavigation';

interface ArrivalQuickAddProps {
  params: RouteParams<'ProductShelfUI'>;
  screenName: string;
}

/** If the shelf was opened with `showQuickAddCart`, this shows the sheet that adds `product` to the cart. */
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
