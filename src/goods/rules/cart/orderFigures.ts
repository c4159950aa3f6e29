import { PAYMENT_METHODS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { SelectedPayment } from '@/contract/records/payment';
import { sum } from '@/core/values/numbers';
import { getPaymentMethod } from '@/goods/rules/cart/payloads/orderPayloads';

/** What an order from one supplier comes to, in pesos. Every sum that is shown of it comes from here. */
export interface OrderFigures {
  /** The lines, as they stand in the cart: less the discounts of products. */
  goods: number;
  /** What cart rules and deals take off the goods. */
  deals: number;
  /** Goods less deals: all that coins, credit or a card can pay. */
  due: number;
  /** What the promotion of the way to pay takes off that. */
  promo: number;
  /** Delivery and priority fee, always paid in cash. */
  fees: number;
  total: number;
  /** What of the total leaves the balance or the card. */
  taken: number;
  /** Beside the total: for the card or the credit. */
  paymentFee: number;
  /** What coins, card or credit come to with that fee. */
  charged: number;
  atTheDoor: number;
}

interface Paying {
  /** Its promotion lowers what is paid, whatever the way to pay. */
  payment?: Pick<SelectedPayment, 'totalDiscountFromPromo'>;
  priorityFee?: number;
  paymentFee?: number;
}

export const orderFigures = (
  payload: MerchantOrderPayload,
  { payment, priorityFee = 0, paymentFee = payload.creditFee }: Paying = {},
): OrderFigures => {
  const { amount, crpDiscount, deliveryFee, selectedTOCVoucher, appliedTOCCRPVouchers = [] } = payload;
  const vouchers = [selectedTOCVoucher, ...appliedTOCCRPVouchers];
  const ofOrder = Math.min(amount, sum(vouchers.map((voucher) => voucher?.totalDiscountFromPromo)));
  const due = sum([amount, -ofOrder]);
  const promo = Math.min(due, payment?.totalDiscountFromPromo ?? 0);
  const fees = sum([deliveryFee, priorityFee]);
  const toPay = sum([due, -promo]);
  const typed = {
    [PAYMENT_METHODS.COD]: 0,
    [PAYMENT_METHODS.TOKARA]: payload.points_to_use,
    [PAYMENT_METHODS.LEDRA]: payload.credits_to_use,
    [PAYMENT_METHODS.CARD]: toPay,
  }[getPaymentMethod(payload.payment_option_id)];
  const taken = Math.min(typed, toPay);
  const total = sum([toPay, fees]);
  const atTheDoor = sum([total, -taken, payload.dueOnDelivery]);
  return {
    goods: sum([amount, crpDiscount]),
    deals: sum([crpDiscount, ofOrder]),
    due,
    promo,
    fees,
    total,
    taken,
    paymentFee,
    charged: sum([total, paymentFee, -atTheDoor]),
    atTheDoor,
  };
};
