import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { removePromoToProduct } from '@/checkout/rules/order/appliedPromos';
import { paymentNow, purchasePayload } from '@/checkout/rules/order/purchasePayload';
import { cardSums } from '@/checkout/rules/payment/acceptedCard';
import { currentPurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { PAYMENT_METHODS, PAYMENT_OPTIONS } from '@/contract/payments';
import type { CartEntries } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { PaymentInProgress } from '@/contract/records/payment';
import { useShared } from '@/core/state/sharedContext';
import { read } from '@/core/state/store';
import { installmentPlan } from '@/credit/rules/installments';
import { toCartEntry } from '@/goods/rules/cart/lines/cartEntry';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { generateCreateOrderItems, goodsKey } from '@/goods/rules/cart/payloads/orderItems';
import { getPaymentMethod } from '@/goods/rules/cart/payloads/paymentMethod';
import type { HeldVouchers } from '@/goods/rules/deals/chosenDeal';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { completedCartRules } from '@/goods/state/products/assortedProducts';
import { storedDealVouchers } from '@/goods/state/storedDealVouchers';

const workOut = (
  purchase: PaymentInProgress,
  cart: CartEntries,
  merchants: readonly MerchantRecord[],
  vouchers: HeldVouchers,
) => {
  const merchant = purchase.merchantId ? getMerchant(purchase.merchantId, merchants) : undefined;
  if (!merchant) return undefined;
  const productList = Object.values(cart).filter(({ merchant_id }) => merchant_id === merchant.id);
  const payload = purchasePayload({ purchase, merchant, productList, vouchers });
  const { priorityFee } = purchase;
  const { due } = orderFigures(payload);
  const payment = paymentNow(purchase, due);
  const card = purchase.creditCardInfo;
  const sums = cardSums(due, payment);
  const paying = { payment, priorityFee };
  const { taken: amount } = orderFigures(payload, paying);
  const paymentFee = {
    [PAYMENT_METHODS.COD]: 0,
    [PAYMENT_METHODS.TOKARA]: 0,
    [PAYMENT_METHODS.LEDRA]: installmentPlan({ amount, option: purchase.selectedCreditOption ?? {} }).fee,
    [PAYMENT_METHODS.CARD]: sums.profileProcessingFee,
  }[getPaymentMethod(payload.payment_option_id)];
  return {
    payload,
    /** The purchase, with its payment calculated for this order. */
    purchase: { ...purchase, selectedPayment: payment, creditCardInfo: card && { ...card, ...sums } },
    /**
     * True if the owner has to enter a card for this order. An accepted card is valid only for the same goods and the
     * same total.
     */
    isCardNeeded:
      payload.payment_option_id === PAYMENT_OPTIONS.CREDIT_CARD &&
      (card?.amount !== sums.amount || card.goods !== goodsKey(generateCreateOrderItems(productList))),
    figures: orderFigures(payload, { ...paying, paymentFee }),
  };
};

export type CurrentOrder = NonNullable<ReturnType<typeof workOut>>;

const cartOf = myCartSlice.selectors.objProductList;

/** The cart with the prices that apply without the given promotions. */
const withoutPromos = (cart: CartEntries, promotionIds: readonly string[]): CartEntries => {
  if (!promotionIds.length) return cart;
  const rules = completedCartRules();
  return Object.fromEntries(
    Object.entries(cart).map(([id, known]) => {
      const product = removePromoToProduct(known.productInfo, promotionIds, rules);
      return [id, toCartEntry(product, { quantity: known.quantity, discount: product.discountFromSku, known })];
    }),
  );
};

/** The order that the owner is paying, with its sums. It is undefined if its supplier isn't loaded. */
export const currentOrder = (endedPromos: readonly string[] = []) =>
  workOut(
    currentPurchase(),
    withoutPromos(read(cartOf), endedPromos),
    DataContext.get().merchants,
    read(storedDealVouchers),
  );

/** Gives a component the same order as `currentOrder`. The component renders again when the order changes. */
export const useCurrentOrder = () => {
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const cart = useSelector(cartOf);
  const vouchers = useSelector(storedDealVouchers);
  const merchants = useShared(DataContext, (data) => data.merchants);
  return useMemo(() => workOut(purchase, cart, merchants, vouchers), [purchase, cart, merchants, vouchers]);
};
