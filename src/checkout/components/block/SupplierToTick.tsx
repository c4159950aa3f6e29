import { useEffect, useRef } from 'react';
import { useLumoOOSChecker } from '@/cart/components/stock/useLumoOOSChecker';
import { TotalAmount } from '@/cart/components/summary/TotalAmount';
import { blockTexts as texts } from '@/checkout/blockTexts';
import { tick } from '@/checkout/rules/order/balancesLeft';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { read } from '@/core/state/store';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { isCheckoutAllowed, validateProductsMinQtyAddToCart } from '@/goods/rules/cart/minimumOrder';
import type { PayloadChange } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { UserContext } from '@/profile/state/userContext';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { BlockFrame } from './BlockFrame';
import { OrderChoices } from './OrderChoices';
import { useCartDates } from './useCartDates';

interface SupplierToTickProps {
  payload: MerchantOrderPayload;
  /** The orders of all suppliers in the cart. */
  orderPayload: readonly MerchantOrderPayload[];
  onPayloadChanged: (change: PayloadChange) => void;
  viewCart: () => void;
  screenName?: string;
}

/** A supplier in the cart, with a checkbox. The owner can tick several suppliers and order from them together. */
export const SupplierToTick = ({ payload, viewCart, ...others }: SupplierToTickProps) => {
  const { merchant_id, name = '', isSelected, productList, amount, with_existing_order, deliveryDates } = payload;
  const { orderPayload, onPayloadChanged } = others;
  const dates = useCartDates(payload, onPayloadChanged);
  const isAllowed = isCheckoutAllowed(payload, amount, with_existing_order);
  const canBeTicked = isAllowed && validateProductsMinQtyAddToCart(productList);

  const { handleGetLumoOOSChecker, isChecking, outOfStockSheet } = useLumoOOSChecker({
    merchantId: merchant_id,
    onOOSCheckerCompleted: () =>
      onPayloadChanged(
        tick(payload, orderPayload, {
          points: UserContext.get().profileDetails.points,
          creditServices: read(creditServicesSlice.selectors.creditServices),
        }),
      ),
  });
  const onPressCheckBox = () => {
    if (!canBeTicked) viewCart();
    else if (isSelected) onPayloadChanged({ merchant_id, isSelected: false });
    else handleGetLumoOOSChecker();
  };

  // If the cart has only one supplier, tick it, because there is nothing to choose.
  const wasTried = useRef(false);
  const hasDates = deliveryDates.length > 0;
  useEffect(() => {
    if (!hasDates || wasTried.current) return;
    wasTried.current = true;
    if (orderPayload.length === 1 && canBeTicked && !isSelected) onPressCheckBox();
  }, [hasDates]);

  return (
    <BlockFrame
      payload={payload}
      isAllowed={isAllowed}
      viewCart={viewCart}
      tick={
        isChecking ? (
          <ZTLoader size={24} loadingText="" />
        ) : (
          <ZTCheckbox
            data={{ value: isSelected }}
            useValueFromScreen
            onChecked={onPressCheckBox}
            checkBoxSize={24}
            requiredWidth="auto"
            wrapperStyles={styles.tick}
            accessibilityLabel={texts.SELECT_SUPPLIER(name)}
            ztCheckboxID={`tick-${merchant_id}`}
          />
        )
      }
    >
      <OrderChoices payload={payload} dates={dates} {...others} />
      {isSelected && <TotalAmount payload={payload} />}
      {outOfStockSheet}
    </BlockFrame>
  );
};

const styles = { tick: { marginBottom: 0 } };
