import { getPaymentMethod } from '@/cart/rules/payloads/orderPayloads';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { SelectedPayment } from '@/contract/records/payment';
import { sum } from '@/core/values/numbers';

/** What an order from one supplier comes to, in pesos. Every sum that is shown of it comes from here. */
export interface OrderFigures {
  /** Less the discounts of products and cart rules. */
  goods: number;
  /** What deals take off the goods. */
  deals: number;
  /** Goods less deals: all that coins, credit or a card can pay. */
  due: number;
  /** Delivery and priority fee, always paid in cash. */
  fees: number;
  /** What leaves the balance or the card. */
  taken: number;
  total: number;
  atTheDoor: number;
}

interface Paying {
  /** Its promotion lowers what is paid, whatever the way to pay. */
  payment?: Pick<SelectedPayment, 'totalDiscountFromPromo'>;
  priorityFee?: number;
  /** The first part of a purchase on credit, where it is paid on delivery. */
  firstInstallment?: number;
}

export const orderFigures = (
  payload: MerchantOrderPayload,
  { payment, priorityFee = 0, firstInstallment = 0 }: Paying = {},
): OrderFigures => {
  const { amount: goods, deliveryFee, selectedTOCVoucher, appliedTOCCRPVouchers = [] } = payload;
  const vouchers = [selectedTOCVoucher, ...appliedTOCCRPVouchers];
  const deals = Math.min(goods, sum(vouchers.map((voucher) => voucher?.totalDiscountFromPromo)));
  const due = sum([goods, -deals]);
  const fees = sum([deliveryFee, priorityFee]);
  const toPay = Math.max(0, sum([due, -(payment?.totalDiscountFromPromo ?? 0)]));
  const typed = {
    [PAYMENT_METHODS.COD]: 0,
    [PAYMENT_METHODS.TOKARA]: payload.points_to_use,
    [PAYMENT_METHODS.LEDRA]: payload.credits_to_use,
    [PAYMENT_METHODS.CARD]: toPay,
  }[getPaymentMethod(payload.payment_option_id)];
  const taken = Math.min(typed, toPay);
  const total = sum([toPay, fees]);
  return { goods, deals, due, fees, taken, total, atTheDoor: sum([total, -taken, firstInstallment]) };
};
