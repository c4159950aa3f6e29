import { useState } from 'react';
import { ItemInCart } from '@/cart/components/lines/ItemInCart';
import { MinQtyWarning } from '@/cart/components/lines/MinQtyWarning';
import { screenNames } from '@/contract/names/screenNames';
import { VoucherSource } from '@/contract/promotions';
import type { CartProductEntry } from '@/contract/records/cart';
import { toCartEntry } from '@/goods/rules/cart/lines/cartEntry';
import { Sample } from './Sample';
import { sampleProducts } from './sampleProducts';

const { longName, bundle, withCoins, soldOut, discounted } = sampleProducts;
const entries = [longName, bundle, withCoins, soldOut, discounted].map((product, index) =>
  toCartEntry(product, { quantity: index * 6, discount: product.discountRate }),
);

const kinds = {
  'a cart': { currentScreen: screenNames.KartActivity },
  'a list to pick from': { currentScreen: screenNames.PreviouslyOrderedItems },
  'a list made for a voucher': { config: VoucherSource.BUY_CUSTOM_LIST },
};

const Lines = (list: { currentScreen?: string; config?: string }) => {
  const [lines, setLines] = useState<readonly Partial<CartProductEntry>[]>(entries);
  return (lines as readonly CartProductEntry[]).map((item, index) => (
    <ItemInCart
      key={item.productInfo.id}
      item={item}
      index={index}
      setProductsList={setLines}
      removeFromCartAction={(id) => setLines(lines.filter(({ productInfo }) => productInfo?.id !== id))}
      {...list}
    />
  ));
};

/** Cart lines with steppers, in each kind of list. The steppers don't change the cart. */
export const CartLines = () => (
  <>
    <MinQtyWarning showWarning />
    {Object.entries(kinds).map(([name, list]) => (
      <Sample key={name} name={`ItemInCart: ${name}`}>
        <Lines {...list} />
      </Sample>
    ))}
  </>
);
