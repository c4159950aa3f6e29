import { paymentForAmount } from '@/checkout/rules/payment/paymentOptions';
import { PAYMENT_OPTIONS, type PaymentOptionId } from '@/contract/payments';
import type { CartProductEntry, MerchantOrderPayload } from '@/contract/records/cart';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { PaymentInProgress } from '@/contract/records/payment';
import { sum, toNumber } from '@/core/values/numbers';
import { installmentPlan } from '@/credit/rules/installments';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { getMultiCartCheckoutPayload } from '@/goods/rules/cart/payloads/checkoutPayloads';
import type { HeldVouchers } from '@/goods/rules/deals/chosenDeal';
import { withDeals } from './withDeals';

interface Order {
  purchase: PaymentInProgress;
  merchant: MerchantRecord;
  /** The supplier's products in the cart. */
  productList: readonly CartProductEntry[];
  vouchers: HeldVouchers;
}

/**
 * The chosen way to pay, updated for the current sum. If the sum is now too small for a promotion, the promotion is
 * removed.
 */
export const paymentNow = ({ selectedPayment, amountInfo }: PaymentInProgress, due: number) =>
  selectedPayment && paymentForAmount(selectedPayment, Math.min(amountInfo?.modeValue || due, due));

const paymentPromos = (purchase: PaymentInProgress, due: number) => {
  const promotionId = paymentNow(purchase, due)?.merchantPaymentProfile?.paymentPromoOption?.promotion_id;
  return promotionId ? [promotionId] : [];
};

type PayingPart = (purchase: PaymentInProgress, due: number) => Partial<MerchantOrderPayload>;

/** The amount that the owner typed, but never more than the order costs now. */
const typedPart = ({ amountInfo }: PaymentInProgress, due: number) => Math.min(toNumber(amountInfo?.modeValue), due);

const byCredit: PayingPart = (purchase, due) => {
  const { selectedCreditOption: option = {} } = purchase;
  const typed = typedPart(purchase, due);
  const promo = toNumber(paymentNow(purchase, due)?.totalDiscountFromPromo);
  return {
    payment_option_id: PAYMENT_OPTIONS.LEDRA,
    credits_to_use: typed,
    credit_service_option_id: String(option.credit_service_option_id ?? ''),
    dueOnDelivery: installmentPlan({ amount: Math.min(typed, sum([due, -promo])), option }).dueOnDelivery,
  };
};

/** The fields of an order for each way to pay. */
const payingParts = {
  [PAYMENT_OPTIONS.COD]: () => ({ payment_option_id: PAYMENT_OPTIONS.COD }),
  [PAYMENT_OPTIONS.LEDRA]: byCredit,
  [PAYMENT_OPTIONS.REGULAR_LEDRA]: byCredit,
  [PAYMENT_OPTIONS.LEDRA_INSTALLMENTS]: byCredit,
  [PAYMENT_OPTIONS.TOKARA]: (purchase, due) => ({
    payment_option_id: PAYMENT_OPTIONS.TOKARA,
    points_to_use: typedPart(purchase, due),
  }),
  [PAYMENT_OPTIONS.CREDIT_CARD]: ({ creditCardInfo, selectedPayment }) => ({
    payment_option_id: PAYMENT_OPTIONS.CREDIT_CARD,
    additionalPayments: {
      payment_id: creditCardInfo?.paymentID ?? '',
      payment_order_id: creditCardInfo?.paymentOrderID ?? '',
      provider_source_id: String(selectedPayment?.merchantPaymentProfile?.provider_source_id ?? ''),
      payment_request_id: creditCardInfo?.payment_request_id ?? '',
    },
  }),
} satisfies Record<PaymentOptionId, PayingPart>;

/** The order that the owner is paying, with the goods that are in the cart now. */
export const purchasePayload = ({ purchase, merchant, productList, vouchers }: Order): MerchantOrderPayload => {
  const { deliveryDatesData: deliveryDates = [], selectedTOCId: choice = '' } = purchase;
  const choices = { merchant_id: merchant.id, deliveryDates, promotion_id: choice };
  const [inCash] = getMultiCartCheckoutPayload([{ ...merchant, productList }], [choices]);
  const order = { ...withDeals(inCash!, vouchers), isSelected: true };
  const { due } = orderFigures(order);
  // Until another way to pay is chosen, an order is paid in cash.
  const way = (purchase.selectedPayment?.id ?? PAYMENT_OPTIONS.COD) as PaymentOptionId;
  return { ...order, ...payingParts[way](purchase, due), paymentPromosUsed: paymentPromos(purchase, due) };
};
