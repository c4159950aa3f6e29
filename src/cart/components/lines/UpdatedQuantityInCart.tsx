import { useEffect, useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { lineTexts as texts } from '@/cart/lineTexts';
import { testIds } from '@/cart/testIds';
import type { CartProductEntry } from '@/contract/records/cart';
import { changeLine, type SetProductsList } from '@/goods/components/adding/changeLine';
import { quantityLimits, steppedQuantity } from '@/goods/rules/cart/lines/lineQuantity';
import { isProductMetMinOrderQty } from '@/goods/rules/cart/minimumOrder';
import { isSKUConfigOOS } from '@/goods/rules/products/shownStock';
import { ZTQuantitySelector } from '@/ui/fields/ZTQuantitySelector';
import { Toast } from '@/ui/overlays/Toast';
import { leanplumChangeQuantityHandler } from './lineEvents';

export interface UpdatedQuantityInCartProps {
  item: CartProductEntry;
  quantity: number;
  index?: number;
  /** Set by a screen that has its own list of products. The owner then changes this list, not the cart. */
  setProductsList?: SetProductsList;
  currentScreen?: string;
  /** Asks the owner before the quantity falls below the minimum. */
  showModalBeforeRemove?: boolean;
  onBeforeModalTrigger?: () => void;
  /** For lists in which the owner picks products. A quantity of 0 is allowed there. */
  allowRemoveItemFeature?: boolean;
  customInputTextStyles?: StyleProp<TextStyle>;
  onQtyInteraction?: () => void;
}

const idOf = (name: string, index: number) => (index ? `${name}-${index}` : '');
const { MINUS_QNTY, ADD_QNTY } = testIds.EDIT_CART_SCREEN;

/** The field and the buttons with which the owner changes the quantity of one product. */
export const UpdatedQuantityInCart = ({
  item,
  quantity,
  index = 0,
  setProductsList,
  currentScreen,
  showModalBeforeRemove = false,
  onBeforeModalTrigger,
  allowRemoveItemFeature = false,
  customInputTextStyles,
  onQtyInteraction,
}: UpdatedQuantityInCartProps) => {
  const { productInfo: product } = item;
  const { minimum, maximum } = quantityLimits(product);
  const report = () => leanplumChangeQuantityHandler({ product, currentScreen, isPickList: !showModalBeforeRemove });

  // This is newer than `quantity` if the owner types or presses again before the next render.
  const latest = useRef(quantity);
  latest.current = quantity;
  const step = (isUp: boolean) => () => {
    onQtyInteraction?.();
    report();
    if (!isUp && latest.current <= minimum && showModalBeforeRemove) return onBeforeModalTrigger?.();
    const next = Math.min(steppedQuantity(product, latest.current, isUp), maximum);
    if (next <= 0 && !setProductsList) return;
    latest.current = next;
    changeLine({ item, quantity: next, setProductsList });
  };
  const type = (typed: number) => {
    if (!Number.isInteger(typed) || typed < 0) return;
    const accept = () => {
      report();
      latest.current = typed;
    };
    if (setProductsList) latest.current = typed;
    changeLine({ item, quantity: typed, setProductsList, isChecked: true, onAccepted: accept });
  };
  const leaveField = (left?: number) => {
    if (showModalBeforeRemove && !isProductMetMinOrderQty(minimum, left)) onBeforeModalTrigger?.();
  };

  // If the maximum has become lower than the quantity in the cart, lower the quantity too.
  const isAbove = quantity > maximum;
  useEffect(() => {
    if (!isAbove) return;
    changeLine({ item, quantity: maximum, setProductsList, isChecked: true });
    Toast({ message: `${texts.SORRY_MAXIMUM_QUANTITY_FOR_ITEM} ${maximum}`, isShort: true });
  }, [isAbove, maximum]);

  return (
    <ZTQuantitySelector
      quantity={quantity}
      maxLimit={maximum}
      disabledIncrement={quantity >= maximum}
      disabledDecrement={allowRemoveItemFeature ? quantity <= 0 : quantity < 0}
      allowKeyboardInput
      isDisable={isSKUConfigOOS(product)}
      minusButtonTestId={idOf(MINUS_QNTY, index)}
      plusButtonTestId={idOf(ADD_QNTY, index)}
      containerOpacity={1}
      customInputTextStyles={customInputTextStyles}
      onIncrement={step(true)}
      onDecrement={step(false)}
      onTextChange={type}
      onBlur={leaveField}
    />
  );
};
