import { PAYMENT_METHODS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { SelectedPayment } from '@/contract/records/payment';
import { sum } from '@/core/values/numbers';
import { getPaymentMethod } from '@/goods/rules/cart/payloads/paymentMethod';

/** The amounts of one supplier's order, in pesos. Screens show these amounts and never calculate their own. */
export interface OrderFigures {
  /** The total of the cart lines, after the discounts of products. */
  goods: number;
  /** The amount that cart rules and deals take off the goods. */
  deals: number;
  /** Goods minus deals. Coins, credit or a card can pay only this part. */
  due: number;
  /** The amount that the promotion of the payment method takes off `due`. */
  promo: number;
  /** Delivery and priority fee, always paid in cash. */
  fees: number;
  total: number;
  /** The part of `total` that coins, credit or the card pays. */
  taken: number;
  /** The fee for paying by card or credit. It isn't part of `total`. */
  paymentFee: number;
  /** The amount that coins, credit or the card pays, including `paymentFee`. */
  charged: number;
  atTheDoor: number;
}

interface Paying {
  /** The chosen payment. If it has a promotion, the promotion lowers the total. */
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
