import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { screenTexts as texts } from '@/cart/screenTexts';
import { type Balances, withinBalances } from '@/checkout/rules/order/balancesLeft';
import { withDeals } from '@/checkout/rules/order/withDeals';
import { checkoutSlice } from '@/checkout/state/checkoutSlice';
import { PAYMENT_OPTIONS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { useFocusCheck, useScreenReturn } from '@/core/screenFocus';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { type PayloadChange, recalculateOrderPayload } from '@/goods/rules/cart/payloads/checkoutPayloads';
import type { HeldVouchers } from '@/goods/rules/deals/chosenDeal';
import { storedDealVouchers } from '@/goods/state/storedDealVouchers';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import { Toast } from '@/ui/overlays/Toast';
import { useMultiCartOrderPayload } from './useMultiCartOrderPayload';

type Payloads = readonly MerchantOrderPayload[];

const isInCash = ({ payment_option_id }: PayloadChange) => payment_option_id === PAYMENT_OPTIONS.COD;

/**
 * Tells the owner when the payment of an order changes to cash, because coins or credit no longer cover the order.
 * Returns a ref to the orders as the owner last saw them.
 */
export const useCashNotice = (payloads: Payloads, chosen = payloads) => {
  const before = useRef(chosen);
  const isInFront = useFocusCheck();
  const tell = () => {
    // If another screen is open, the owner may be paying there, and the payment can change these orders to cash. So
    // wait until the owner is back.
    if (!isInFront()) return;
    const others = before.current.filter((payload) => !isInCash(payload)).map(({ merchant_id }) => merchant_id);
    before.current = payloads;
    const [changed] = payloads.filter((payload) => isInCash(payload) && others.includes(payload.merchant_id));
    if (changed) Toast({ message: texts.WILL_BE_PAID_IN_CASH(changed.name ?? ''), kind: 'note', isShort: false });
  };
  useEffect(tell, [payloads]);
  useScreenReturn(tell);
  return before;
};

interface Given extends Balances {
  vouchers: HeldVouchers;
  /** The deal that the owner chose for one supplier's order, on an earlier screen. */
  deal: { id: string; merchantId: string };
}

/** Applies the deals to the orders. Then it checks whether coins and credit still cover the new sums. */
const settle = (payloads: Payloads, { vouchers, deal, ...balances }: Given): Payloads =>
  withinBalances(
    payloads.flatMap((payload) =>
      recalculateOrderPayload({ merchant_id: payload.merchant_id }, [
        withDeals(payload, vouchers, payload.promotion_id || (deal.merchantId === payload.merchant_id ? deal.id : '')),
      ]),
    ),
    balances,
  );

/** Everything that decides what the orders contain and cost. */
const useOrderInputs = () => {
  const { resolveMultiCartCheckoutPayload: resolve } = useMultiCartOrderPayload();
  const vouchers = useSelector(storedDealVouchers);
  const points = useLoadedCoins();
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const id = useSelector(checkoutSlice.selectors.selectedTOCVoucherId);
  const merchantId = useSelector(checkoutSlice.selectors.selectedTOCMerchantId);
  return useMemo(
    () => ({ resolve, vouchers, points, creditServices, deal: { id, merchantId } }),
    [resolve, vouchers, points, creditServices, id, merchantId],
  );
};

/**
 * Returns the orders that were made on the cart's screen, with current prices and deals. If the goods of an order have
 * left the cart, the order stays as it was.
 */
export const useCurrentOrders = (ordered: Payloads): Payloads => {
  const given = useOrderInputs();
  return useMemo(() => {
    const current = settle(given.resolve(ordered), given).filter(({ isSelected }) => isSelected);
    return ordered.map((order) => current.find(({ merchant_id }) => merchant_id === order.merchant_id) ?? order);
  }, [ordered, given]);
};

/** One order for each supplier in the cart, with the owner's choices. The orders change with the cart. */
export const useOrderPayloads = () => {
  const given = useOrderInputs();
  const [held, setHeld] = useState(() => ({ given, orderPayload: settle(given.resolve(), given) }));
  let { orderPayload } = held;
  if (held.given !== given) {
    orderPayload = settle(given.resolve(orderPayload), given);
    setHeld({ given, orderPayload });
  }
  const known = useCashNotice(orderPayload);
  const onPayloadChanged = useCallback(
    (change: PayloadChange) => {
      // If the owner has chosen cash, no notice is needed, so add the change to `known`. A change with `isSelected` is
      // different: the owner has only ticked the supplier, and the app has changed the payment to cash.
      if (isInCash(change) && !change.isSelected) known.current = recalculateOrderPayload(change, known.current);
      setHeld((now) => ({
        ...now,
        orderPayload: settle(recalculateOrderPayload(change, now.orderPayload), now.given),
      }));
    },
    [known],
  );
  return { orderPayload, onPayloadChanged };
};
