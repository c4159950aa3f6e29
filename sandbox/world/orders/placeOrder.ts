import { coinGroups } from '@/contract/coins';
import { ORDER_STATUSES } from '@/contract/orders';
import { PAYMENT_METHODS } from '@/contract/payments';
import { listCouponParams } from '@/contract/promotions';
import type { NewOrder, NewOrderItem, OrderMeta } from '@/contract/records/order';
import { notPaid } from '../../service';
import { lineAmount } from '../catalog/prices';
import { packOf, productOf } from '../catalog/products';
import { supplierFor } from '../catalog/supplierTerms';
import { checkCredit, optionAtCurrentFee, takeCredit } from '../credit/credit';
import { inPesos, sum } from '../money';
import type { CardSession } from '../payments/cardPayments';
import { paymentProfilesOf } from '../payments/paymentProfiles';
import type { Store } from '../store';
import { payWithCoins } from '../wallet/coins';
import type { World } from '../world';
import { acceptedCard, settleCardOrders } from './cardOrders';
import { dealsFor } from './deals';
import { parcelsToJoin } from './deliveryDates';
import { bundleCashback, newOrder, type Order } from './newOrder';
import { checkParcel, checkPayment, checkPriorityFee, checkTotal } from './orderChecks';
import { ordersOf } from './orders';
import type { Paying } from './parcelPayment';

/** The fields of the app's request for an order. */
export type OrderWish = Partial<Omit<NewOrder, 'priorityFee'>> &
  Pick<NewOrder, 'items'> & { priority_fee?: number; requested_delivery_date?: string };

/**
 * True if the price is the one that the owner has confirmed. The app rounds the price of the goods in a bundle
 * separately, so with a bundle the two prices may differ by a centavo.
 */
const isSameAmount = (confirmed: unknown, amount: number, isBundled: boolean) =>
  Math.abs(Number(confirmed) - amount) < (isBundled ? 0.015 : 0.005);

/**
 * A line of the order, with the price that the owner has confirmed. Refuses the order if the price has changed since
 * then.
 */
const lineOf = (
  world: World,
  { merchant_id, product_id, quantity, amount, name }: NewOrderItem,
  isBundled: boolean,
) => {
  const pack = packOf(world, product_id);
  const called = pack?.display_name ?? name ?? '';
  if (!pack || pack.is_disabled || pack.merchant_id !== merchant_id) {
    throw notPaid(`${called}: hindi na ibinebenta`, `${called} is no longer sold`);
  }
  if (!(quantity >= 1)) throw notPaid(`${called}: ilagay kung ilan`, `${called}: choose how many`);
  const now = lineAmount(world, pack, quantity);
  if (!isSameAmount(amount?.value, now, isBundled)) {
    throw notPaid(`${called}: ${inPesos(now)} na ngayon`, `${called}: the price is now ${inPesos(now)}`);
  }
  return { id: product_id, quantity, amount: amount.value };
};

/** Takes the ordered goods out of the stock. If some goods are missing, puts all of them back and refuses the order. */
const takeGoods = (world: World, items: readonly NewOrderItem[]) => {
  const taken: NewOrderItem[] = [];
  const move = ({ product_id, quantity }: NewOrderItem, direction: 1 | -1) => {
    const pack = packOf(world, product_id);
    if (pack) pack.stock += direction * quantity;
  };
  for (const item of items) {
    const pack = packOf(world, item.product_id);
    const left = Number(pack?.max_qty ?? 0);
    if (item.quantity > left) {
      for (const one of taken) move(one, 1);
      const name = pack?.display_name;
      const product = productOf(world, item.product_id);
      // Another line of the order has packs of the same product. There aren't enough units for both lines.
      if (product && taken.some(({ product_id }) => productOf(world, product_id) === product)) {
        throw notPaid(
          `${name}: ${product.stock} na lang, kasama ang nasa mga pack`,
          `${name}: ${product.stock} left, with those in packs`,
        );
      }
      throw left > 0
        ? notPaid(`${name}: ${left} na lang`, `${name}: ${left} left`)
        : notPaid(`${name}: ubos na`, `${name}: sold out`);
    }
    move(item, -1);
    taken.push(item);
  }
};

const paidBy = ({ parcels }: Order, method: string) => parcels.filter(({ payment }) => payment.method === method);

const creditUses = (world: World, store: Store, order: Order, payments: NewOrder['payments']) =>
  paidBy(order, PAYMENT_METHODS.LEDRA).map(({ merchant_id, payment, delivery_date }) => {
    const supplier = supplierFor(world, store, merchant_id);
    return {
      key: supplier?.credit_service_key ?? '',
      option: payments.find((one) => one.merchant_id === merchant_id)?.credit_service_option_id ?? '',
      amount: Number(payment.amount),
      reference: `${order.reference} ${merchant_id}`,
      name: supplier?.name ?? '',
      confirmedAt: Date.parse(`${delivery_date}T00:00:00+08:00`) || undefined,
    };
  });

const coinsIn = (order: Order) =>
  sum(paidBy(order, PAYMENT_METHODS.TOKARA).map(({ payment }) => Number(payment.amount)));

/** The ids of the deals that the owner uses for this supplier, and of the promotions for the chosen way to pay. */
const namedBy = ({ promotions = [] }: OrderWish, merchantId: string) =>
  promotions
    .filter(({ merchant_id }) => merchant_id === merchantId)
    .flatMap(({ promotion_ids, mp_promotion_ids }) => [...(promotion_ids ?? []), ...(mp_promotion_ids ?? [])])
    .filter(Boolean);

/**
 * How the owner pays this supplier. A promotion for this way to pay counts only if the order contains the id of the
 * promotion.
 */
const payingOf = (world: World, store: Store, wish: OrderWish, merchantId: string): Paying => {
  const payment = wish.payments?.find(({ merchant_id }) => merchant_id === merchantId);
  if (!payment?.amount || payment.method === PAYMENT_METHODS.COD) return {};
  const { method, amount, credit_service_option_id, merchant_profile_id } = payment;
  const profile = paymentProfilesOf(world, store, merchantId, listCouponParams.fmcg).find(
    ({ id }) => id === merchant_profile_id,
  );
  const isNamed = profile && namedBy(wish, merchantId).includes(profile.promo_id);
  return {
    method,
    ...(method !== PAYMENT_METHODS.CARD && { pays: amount }),
    profile: profile && { ...profile, promotion: isNamed ? profile.promotion : undefined },
    ...(method === PAYMENT_METHODS.LEDRA && {
      credit: optionAtCurrentFee(world, credit_service_option_id),
    }),
  };
};

/** The card that pays for the order, if the owner pays by card. Such an order has only one supplier. */
const cardOf = (world: World, store: Store, { payments = [], order_id = '' }: OrderWish) => {
  const payment = payments.find(({ method, amount }) => method === PAYMENT_METHODS.CARD && amount > 0);
  return payment && acceptedCard(world, store, order_id, payment);
};

const draw = (world: World, store: Store, reference: string, wish: OrderWish, card?: CardSession) => {
  const { items, meta, priority_fee = 0, requested_delivery_dates = [] } = wish;
  const { ows_cashback_bundles: bundles = [] }: OrderMeta = JSON.parse(meta || '{}');
  const bundled = new Map(
    bundles.flatMap(({ bundleProducts }) => bundleProducts.map(({ id, quantity }) => [id, quantity] as const)),
  );
  const merchantIds = [...new Set(items.map(({ merchant_id }) => merchant_id))];
  const lines = items.map((item) => ({ ...lineOf(world, item, bundled.has(item.product_id)), of: item.merchant_id }));
  const goodsOf = (merchantId?: string) =>
    lines.flatMap(({ id, quantity, amount, of }) => {
      const pack = packOf(world, id);
      return pack && (!merchantId || of === merchantId) ? { pack, quantity, amount, bundled: bundled.get(id) } : [];
    });
  return newOrder(world, store, {
    reference,
    ...(card && { id: card.order_id, cardPaymentId: card.payment_id }),
    parcels: merchantIds.map((merchantId) => {
      const supplier = supplierFor(world, store, merchantId);
      const basket = supplier && { supplier, goods: goodsOf(merchantId), ordered: goodsOf() };
      const paying = payingOf(world, store, wish, merchantId);
      const bundle = bundles.find(({ id }) => id.startsWith(`${merchantId}#`));
      const earnsCashback = items.some((item) => item.merchant_id === merchantId && item.cashback_bundle);
      const named = namedBy(wish, merchantId).filter((id) => id !== paying.profile?.promotion?.id);
      const promoted = basket && dealsFor(world, store, basket, named);
      const chosen = requested_delivery_dates.find((one) => one.merchant_id === merchantId)?.delivery_date;
      const deliverOn = chosen || wish.requested_delivery_date || '';
      return {
        merchantId,
        lines: lines.filter(({ of }) => of === merchantId),
        ...promoted,
        coins: sum([promoted?.coins ?? 0, bundle && earnsCashback ? bundleCashback : 0]),
        deliverOn,
        ...paying,
        comesAlong: parcelsToJoin(world, store, merchantId, deliverOn).length > 0,
        priorityFee: merchantIds.length === 1 ? priority_fee : 0,
        bundle,
      };
    }),
  });
};

/**
 * Places an order: takes the goods out of the stock, and the money from the store. If anything is refused, nothing is
 * taken.
 */
export const placeOrder = (world: World, store: Store, wish: OrderWish) => {
  const { items, payments = [], meta, priority_fee = 0 } = wish;
  const orders = ordersOf(world, store);
  const { reference = world.newId('order-'), confirmed_total }: OrderMeta = JSON.parse(meta || '{}');
  settleCardOrders(world, store);
  const known = orders.find((order) => order.reference === reference || order.id === wish.order_id);
  if (known) return { order: known, mergedWith: [] };
  if (store.services.FMCG !== 'ACTIVE') {
    throw notPaid('Hindi pa naka-open ang ordering sa tindahan mo.', "Your store can't order stock yet.");
  }
  if (!items.length) throw notPaid('Walang laman ang order.', 'There is nothing in this order.');

  settleCardOrders(world, store, true);
  const card = cardOf(world, store, wish);
  const order = draw(world, store, reference, wish, card);
  if (card && paidBy(order, PAYMENT_METHODS.CARD).some(({ payment }) => Number(payment.amount) > card.amount)) {
    throw notPaid(
      'Nagbago na ang halaga. Ilagay ulit ang card mo.',
      'The sum has changed. Please enter your card again.',
    );
  }
  for (const parcel of order.parcels) checkParcel(world, store, parcel);
  checkPriorityFee(world, store, order, priority_fee);
  for (const payment of payments) checkPayment(order, payment);
  checkTotal(order, confirmed_total);
  const coins = coinsIn(order);
  if (coins > store.coins) throw notPaid('Kulang ang Wallet mo.', "There isn't enough in your Wallet.");
  const uses = creditUses(world, store, order, payments);
  if (uses.length) checkCredit(world, store, uses);

  takeGoods(world, items);
  if (coins) {
    payWithCoins(world, store, { amount: coins, group: coinGroups.ordering, title: 'Order', details: order.id });
  }
  for (const use of uses) takeCredit(world, store, use);
  const mergedWith = order.parcels.flatMap(({ merchant_id, requested_delivery_date = '' }) =>
    parcelsToJoin(world, store, merchant_id, requested_delivery_date),
  );
  for (const parcel of paidBy(order, PAYMENT_METHODS.CARD)) parcel.status = ORDER_STATUSES.PAYMENT_PENDING;
  store.orderCount += 1;
  orders.unshift(order);
  return { order, mergedWith };
};
