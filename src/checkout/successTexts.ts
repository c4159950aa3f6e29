import { createTexts } from '@/core/texts';

/** Texts of orders that are placed. */
export const successTexts = createTexts({
  ORDER_PLACED: ['Na-order na!', 'Order placed!'],
  IT_ARRIVES_ON: ['Darating ito sa', 'It arrives on'],
  ORDER_NUMBER: [(id: string) => `Order ${id}`, (id: string) => `Order ${id}`],
  SHOW_MORE_ITEMS: [
    (count: number) => `Ipakita ang ${count} pa`,
    (count: number) => `Show ${count} more ${count > 1 ? 'items' : 'item'}`,
  ],
  SHOW_FEWER_ITEMS: ['Itago ang iba', 'Show fewer items'],
  CASH_ON_DELIVERY: ['Cash on delivery', 'Cash on delivery'],
  PAY_ON_DELIVERY: ['Babayaran sa delivery', 'To pay on delivery'],
  PAID_BY_CARD: ['Bayad sa card', 'Paid by card'],
  TRACK_ORDER: ['I-track ang order', 'Track order'],
});
