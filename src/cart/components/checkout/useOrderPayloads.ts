import { useCallback, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useLoadedCoins } from '@/account/requests/useLoadedCoins';
import { type PayloadChange, recalculateOrderPayload } from '@/cart/rules/payloads/checkoutPayloads';
import { type Balances, withinBalances } from '@/checkout/rules/order/balancesLeft';
import { withDeals } from '@/checkout/rules/order/withDeals';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import type { HeldVouchers } from '@/vouchers/rules/chosenDeal';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';
import { useMultiCartOrderPayload } from './useMultiCartOrderPayload';

type Payloads = readonly MerchantOrderPayload[];

/** A deal changes what is left to pay, and so what the chosen payment may take. */
const settle = (payloads: Payloads, { vouchers, ...balances }: Balances & { vouchers: HeldVouchers }): Payloads =>
  withinBalances(
    payloads.flatMap((payload) =>
      recalculateOrderPayload({ merchant_id: payload.merchant_id }, [withDeals(payload, vouchers)]),
    ),
    balances,
  );

/** The order of each supplier in the cart, with what its owner has chosen for it. It follows the cart. */
export const useOrderPayloads = () => {
  const { resolveMultiCartCheckoutPayload: resolve } = useMultiCartOrderPayload();
  const vouchers = useSelector(vouchersSlice.selectors.all);
  const points = useLoadedCoins();
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const given = useMemo(
    () => ({ resolve, vouchers, points, creditServices }),
    [resolve, vouchers, points, creditServices],
  );

  const [held, setHeld] = useState(() => ({ given, orderPayload: settle(resolve(), given) }));
  let { orderPayload } = held;
  if (held.given !== given) {
    orderPayload = settle(resolve(orderPayload), given);
    setHeld({ given, orderPayload });
  }
  const onPayloadChanged = useCallback(
    (change: PayloadChange) =>
      setHeld((now) => ({
        ...now,
        orderPayload: settle(recalculateOrderPayload(change, now.orderPayload), now.given),
      })),
    [],
  );
  return { orderPayload, onPayloadChanged };
};
