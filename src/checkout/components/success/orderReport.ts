import { fmcgPlaceOrder, place_order } from '@/analytics/events/orders';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { goodsInEvents } from '@/checkout/rules/order/goodsInEvents';
import { states, useCases } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { keyValueStore } from '@/core/keyValueStore';
import type { Screens } from '@/core/routes';
import { read } from '@/core/state/store';
import { parseJSONArrayString } from '@/core/values/json';
import { getRoundedPrice, roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { getTotalByField, getTotalCartPromoDetails } from '@/goods/rules/cart/payloads/payloadTotals';
import { getHeroMission } from '@/goods/rules/deals/heroMission';
import { isUUID } from '@/goods/rules/deals/kinds';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { vouchersSlice } from '@/goods/state/vouchersSlice';

const current_screen_name = screenNames.OrderCompleteActivity;
const { IS_DONE_FIRST_APP_ORDER, MY_TOP_ITEMS_IDS, OOS_PRODUCTS_IN_ZT_CART_PARAMS } = storageKeys;

/**
 * The goods that were out of stock in the cart. Reading them deletes the stored list, so only one order reports them.
 */
const takeOutOfStockNotes = () => {
  const notes = keyValueStore.getJSONObject(OOS_PRODUCTS_IN_ZT_CART_PARAMS);
  if (Object.keys(notes).length) keyValueStore.deleteItem(OOS_PRODUCTS_IN_ZT_CART_PARAMS);
  return notes;
};

/**
 * The store's own top items that are in the order. Reading them deletes the stored list, so only one order reports
 * them.
 */
const takeTopItems = (order: Screens['OrderSuccess']) => {
  const topItems = parseJSONArrayString(keyValueStore.get(MY_TOP_ITEMS_IDS)).map(String);
  keyValueStore.set(MY_TOP_ITEMS_IDS, '[]');
  return (order.productsInOrder ?? []).flatMap(({ productInfo: { product_template_id: id } }) =>
    id && topItems.includes(String(id)) ? id : [],
  );
};

const heroMissionOf = ({ cartData }: Screens['OrderSuccess']) => {
  const mission = getHeroMission(read(vouchersSlice.selectors.skuAndTocVouchers));
  const isMet = mission !== undefined && toNumber(cartData?.amountNoShippingFee) >= mission.target_value;
  return {
    is_hero_mission_available: String(Boolean(mission)),
    hero_promo_id_displayed: mission?.promotion_id ?? '',
    is_hero_mission_complete: String(isMet),
  };
};

export const reportOrder = (order: Screens['OrderSuccess']) => {
  const { merchantId, productsInOrder = [], paymentConfiguration: paid, priorityFee = 0, ttiTimeStart } = order;
  callTTIEvent({
    current_screen_name,
    previousScreenName: screenNames.ConfirmPaymentActivity,
    componentName: ttiComponentNames.ORDER_COMPLETE_ACTIVITY.orderPlaced,
    merchantId,
    startTime: ttiTimeStart,
  });
  keyValueStore.set(IS_DONE_FIRST_APP_ORDER, 'true');
  const { amount = 0, useTokara = 0, useCredits = 0, promoRebate = 0, creditCardInfo, finalShippingFee } = paid ?? {};
  const atTheDoor = sum([
    amount,
    -useTokara,
    -useCredits,
    -toNumber(creditCardInfo?.amount),
    priorityFee,
    toNumber(finalShippingFee),
  ]);
  const outOfStock = takeOutOfStockNotes();
  const parameters = {
    'Total Order Size': roundNumberToTwoDecimals(amount),
    order_placement_status: 'true',
    'Selected Delivery Date': String(order.selectedDeliveryDate ?? ''),
    pay_later: String(useCredits),
    tokara: String(useTokara),
    credit_card: String(creditCardInfo?.totalPayment ?? '0.00'),
    'Promo Items Exists': String(promoRebate > 0),
    cash_on_delivery: getRoundedPrice(atTheDoor),
    merchant_id: merchantId,
    current_screen_name,
    total_skus_ordered: productsInOrder.length,
    product_ids_ordered: JSON.stringify(takeTopItems(order)),
    ...goodsInEvents(productsInOrder),
    use_case: isUUID(order.selectedTOCId) ? useCases.Completed_TOC_promo : useCases.Incomplete_TOC_promo,
    state: priorityFee > 0 ? states.WITH_PRIORITY_FEE : states.WITHOUT_PRIORITY_FEE,
    component: order.selectedDeliveryDatePosition ?? '',
  };
  place_order({ parameters });
  if (!order.isZentaro) return;
  fmcgPlaceOrder({
    parameters: { ...parameters, ...outOfStock, order_id: order.orderData?.id, ...heroMissionOf(order) },
  });
};

/** Reports the orders of several suppliers that were placed together. */
export const reportOrders = (payloads: readonly MerchantOrderPayload[]) => {
  keyValueStore.set(IS_DONE_FIRST_APP_ORDER, 'true');
  const figures = payloads.filter(({ isSelected }) => isSelected).map((payload) => orderFigures(payload));
  const { totalRebate, totalDiscount } = getTotalCartPromoDetails(payloads);
  const dates = payloads.map(({ deliveryDates }) => deliveryDates.find(({ selected }) => selected)?.date ?? '');
  const parameters = {
    'Total Order Size': roundNumberToTwoDecimals(sum(figures.map(({ total }) => total))),
    order_placement_status: 'true',
    'Selected Delivery Date': dates.join(),
    pay_later: String(getTotalByField('credits_to_use', payloads)),
    tokara: String(getTotalByField('points_to_use', payloads)),
    'Promo Items Exists': String((totalRebate || totalDiscount) > 0),
    cash_on_delivery: String(sum(figures.map(({ atTheDoor }) => atTheDoor))),
    merchant_id: payloads.map(({ merchant_id }) => merchant_id).join(),
    current_screen_name,
    ...goodsInEvents(payloads.flatMap(({ productList }) => productList)),
  };
  place_order({ parameters });
  if (payloads.some(isZentaroFulFillment)) fmcgPlaceOrder({ parameters });
};
