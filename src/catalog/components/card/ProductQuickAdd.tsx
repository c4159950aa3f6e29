import { click_button } from '@/analytics/events/popups';
import { getVariants } from '@/catalog/rules/cardState';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { ProductRecord } from '@/contract/records/product';
import { QuickAdd } from './QuickAdd';

interface ProductQuickAddProps {
  /** The product that the sheet is for. Without a product, the sheet is closed. */
  product?: ProductRecord;
  isAlreadyInCart: boolean;
  screenName: string;
  onDone: () => void;
}

/** The sheet for choosing the quantities of a product, for use outside the product's card. */
export const ProductQuickAdd = ({ product, isAlreadyInCart, screenName, onDone }: ProductQuickAddProps) => {
  if (!product) return null;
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
      product={product}
      rows={getVariants(product).length}
      isAlreadyInCart={isAlreadyInCart}
      current_screen_name={screenName}
      onClosed={tellClosed}
      onDone={onDone}
    />
  );
};
