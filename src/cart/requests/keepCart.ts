import { screenHistory } from '@/analytics/screenHistory';
import { storageKeys } from '@/contract/names/storageKeys';
import { productRefreshEvents, refreshEvents, subscribeAppEvent } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, followStore, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { isSame } from '@/core/values/isSame';
import { toJSONStringify } from '@/core/values/json';
import { dueReport, type SentCart } from '@/goods/rules/cart/cartReport';
import { earnedCheckoutVoucher } from '@/goods/rules/cart/earnedCheckoutVoucher';
import { groupCRPVouchers } from '@/goods/rules/deals/evaluation/cartRules';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice, setCheckoutMerchantIds } from '@/goods/state/myCartSlice';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { isPaymentRunning } from '@/services/payments/paymentsOut';
import { Toast } from '@/ui/overlays/Toast';
import { offerTexts } from '@/vouchers/offerTexts';
import { longestWait } from '@/vouchers/requests/keepPromotions';
import { sendCart } from './sendCart';

/**
 * Stores which cart rules the cart meets. It doesn't store the progress towards a rule, because each stored change
 * updates prices everywhere.
 */
export const evaluateCRPVouchers = () => {
  const productList = Object.values(read(myCartSlice.selectors.objProductList));
  const rules = productList.length ? groupCRPVouchers(read(vouchersSlice.selectors.crpVouchers), { productList }) : [];
  const status = toJSONStringify(rules.map(({ crpRules: _, ...rule }) => rule));
  const key = storageKeys.CRP_VOUCHERS_COMPLETION_STATUS;
  if (status !== keyValueStore.get(key)) keyValueStore.set(key, status);
};

/** Returns a function that calls `act` if one of the values has changed since the last time. */
const whenChanged = (values: () => readonly unknown[], act: () => void) => {
  let seen: readonly unknown[] = [];
  return () => {
    const now = values();
    if (now.length === seen.length && now.every((value, index) => value === seen[index])) return;
    seen = now;
    act();
  };
};

const cart = () => read(myCartSlice.selectors.all);
const vouchers = () => read(vouchersSlice.selectors.all);

/** Returns a function that sends the cart to the service. `dueReport` decides when the cart has to be sent. */
const cartReporter = () => {
  const sent: SentCart = {};
  const report = async () => {
    const { objProductList, isCartLoading, checkoutMerchantIds } = cart();
    if (isCartLoading) return;
    if (!isEmpty(objProductList)) sent.lastFilled = objProductList;
    const due = dueReport({ ...screenHistory(), cart: objProductList, checkoutMerchantIds }, sent);
    if (!due) return;
    sent.cart = objProductList;
    if (due.checkoutMerchantIds) dispatch(setCheckoutMerchantIds(null));
    // If the service didn't get the cart, send it the next time a changed cart would be sent. Otherwise, the service could
    // refuse each order.
    if (!(await sendCart(due)) && sent.cart === objProductList) sent.cart = {};
  };
  const moment = () => {
    const { previousScreen, currentScreen } = screenHistory();
    const { objProductList, isCartLoading, checkoutMerchantIds } = cart();
    return [objProductList, isCartLoading, checkoutMerchantIds, previousScreen, currentScreen];
  };
  return whenChanged(moment, report);
};

/**
 * Checks the cart rules again when goods or quantities change. It ignores new prices, because the rules themselves
 * change prices.
 */
const judge = () => {
  const goods = () => Object.entries(cart().objProductList).map(([id, { quantity }]) => `${id} ${quantity}`);
  return whenChanged(
    () => [
      cart().isCartLoading,
      vouchers().isDoneFetching,
      vouchers().crpVouchers,
      DataContext.get().merchants,
      goods().join(),
    ],
    () => {
      const { isCartLoading, objProductList } = cart();
      if (!isCartLoading && (vouchers().isDoneFetching || isEmpty(objProductList))) evaluateCRPVouchers();
    },
  );
};

/** Offers the voucher for a quick checkout, and ends the offer when its countdown is over. */
const offerer = () => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const offer = () => {
    const { isDoneFetching, tocCheckoutVouchers, activeTOCCheckoutVoucher } = vouchers();
    const earned = isDoneFetching
      ? earnedCheckoutVoucher(Object.values(cart().objProductList), tocCheckoutVouchers)
      : null;
    if (!isSame(earned, activeTOCCheckoutVoucher)) dispatch(updateVouchersState({ activeTOCCheckoutVoucher: earned }));
    clearTimeout(timer);
    if (!earned?.promoTimer) return;
    // The offer is still valid at its end time, so it ends one millisecond later.
    const left = earned.promoTimer.endTime + 1 - Date.now();
    timer = setTimeout(left > longestWait ? offer : end, Math.min(left, longestWait));
  };
  /** Ends the offer. The total of the cart changes then, so the owner gets a notice. */
  const end = () => {
    const { activeTOCCheckoutVoucher: ended } = vouchers();
    offer();
    // Show the notice only if the offer is really over, because the timer can run a moment too early. An order that is
    // being placed keeps its total, so it needs no notice.
    if (vouchers().activeTOCCheckoutVoucher === ended || isPaymentRunning()) return;
    Toast({ message: offerTexts.OFFER_HAS_ENDED, kind: 'note', isShort: false });
  };
  return {
    follow: whenChanged(
      () => [cart().objProductList, vouchers().tocCheckoutVouchers, vouchers().isDoneFetching],
      offer,
    ),
    end: () => clearTimeout(timer),
  };
};

/**
 * Refreshes the cart now and after some events. Whenever the cart changes, checks its rules and sends it to the service
 * if needed. To stop all this, call the returned function.
 */
export const keepCart = (refreshCart: () => unknown) => {
  const { follow: offer, end: endOffers } = offerer();
  const followers = [judge(), offer, cartReporter()];
  let isDue = false;
  let isOver = false;
  // An order takes its goods out of the cart in several steps. So treat changes in the same moment as one change.
  const follow = () => {
    if (isDue) return;
    isDue = true;
    queueMicrotask(() => {
      isDue = false;
      if (!isOver) for (const follower of followers) follower();
    });
  };
  refreshCart();
  const ends = [
    followStore(follow),
    DataContext.follow(follow),
    // Refresh the cart after an order was refused, when a new day begins, and when the home screen reloads.
    subscribeAppEvent(refreshEvents.cart, refreshCart),
    subscribeAppEvent(productRefreshEvents.onRefreshProductsCart, refreshCart),
  ];
  return () => {
    isOver = true;
    endOffers();
    for (const end of ends) end?.();
  };
};
