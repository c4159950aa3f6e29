import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { type PayloadChange, recalculateOrderPayload } from '@/cart/rules/checkoutPayloads';
import { withDeals } from '@/checkout/rules/withDeals';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { HeldVouchers } from '@/vouchers/rules/chosenDeal';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';
import { useMultiCartOrderPayload } from './useMultiCartOrderPayload';

type Payloads = readonly MerchantOrderPayload[];

/** A deal changes what is left to pay, and so what the chosen payment may take. */
const settle = (payloads: Payloads, vouchers: HeldVouchers): Payloads =>
  payloads.flatMap((payload) =>
    recalculateOrderPayload({ merchant_id: payload.merchant_id }, [withDeals(payload, vouchers)]),
  );

/** The order of each supplier in the cart, with what its owner has chosen for it. It follows the cart. */
export const useOrderPayloads = () => {
  const { resolveMultiCartCheckoutPayload: resolve } = useMultiCartOrderPayload();
  const vouchers = useSelector(vouchersSlice.selectors.all);

  const [held, setHeld] = useState(() => ({ resolve, vouchers, orderPayload: settle(resolve(), vouchers) }));
  let { orderPayload } = held;
  if (held.resolve !== resolve || held.vouchers !== vouchers) {
    orderPayload = settle(resolve(orderPayload), vouchers);
    setHeld({ resolve, vouchers, orderPayload });
  }
  const onPayloadChanged = useCallback(
    (change: PayloadChange) =>
      setHeld((now) => ({
        ...now,
        orderPayload: settle(recalculateOrderPayload(change, now.orderPayload), now.vouchers),
      })),
    [],
  );
  return { orderPayload, onPayloadChanged };
};
