import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { SelectedPayment } from '@/contract/records/payment';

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
  payment?: SelectedPayment;
  priorityFee?: number;
}

export const orderFigures = (payload: MerchantOrderPayload, { priorityFee = 0 }: Paying = {}): OrderFigures => {
  const { amount: goods, deliveryFee } = payload;
  const fees = deliveryFee + priorityFee;
  return { goods, deals: 0, due: goods, fees, taken: 0, total: goods + fees, atTheDoor: goods + fees };
};
