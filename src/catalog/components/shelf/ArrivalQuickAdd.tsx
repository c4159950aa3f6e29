import { click_button } from '@/analytics/events/popups';
import { QuickAdd } from '@/catalog/components/card/QuickAdd';
import { ButtonNames } from '@/contract/buttonNames';
import type { RouteParams } from '@/core/routes';
import { useNavigation } from '@/core/useNavigation';

interface ArrivalQuickAddProps {
  params: RouteParams<'ProductShelfUI'>;
  screenName: string;
}

/** The sheet that adds a product, open on a shelf that was opened for it. */
export const ArrivalQuickAdd = ({ params, screenName }: ArrivalQuickAddProps) => {
  const navigation = useNavigation();
  const { showQuickAddCart, product, variants = [], isAlreadyInCart = false } = params;
  if (!showQuickAddCart || !product) return null;
  const packs = variants.filter(({ id }) => id !== product.id);
  const tellClosed = () =>
    click_button({
      parameters: {
        'Button Name': isAlreadyInCart ? ButtonNames.CLOSE_QUICK_EDIT_CART : ButtonNames.CLOSE_QUICK_ADD_TO_CART,
        current_screen_name: screenName,
      },
    });
  return (
    <QuickAdd
      key={product.id}
      product={{ ...product, wholesaleItems: packs }}
      rows={packs.length + 1}
      isAlreadyInCart={isAlreadyInCart}
      current_screen_name={screenName}
      onClosed={tellClosed}
      onDone={() => navigation.setParams({ showQuickAddCart: false })}
    />
  );
};
