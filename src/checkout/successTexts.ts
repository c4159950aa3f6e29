import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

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
  PAID_BY_CARD: ['Bayad sa card', 'Paid by card'],
  ABOUT_CARDS: ['Tungkol sa bayad sa card', 'About paying by card'],
  DISCOUNT: ['Bawas', 'Discount'],
  YOU_EARN: [
    (amount: string) => `${amount} ang papasok sa ${appStrings.TOKARA} mo`,
    (amount: string) => `You get ${amount} into your ${appStrings.TOKARA}`,
  ],
  AFTER_DELIVERY: ['Sa iyo na ito pagka-deliver ng order.', 'It is yours once the order is delivered.'],
  OPEN_SERVICES: ['Buksan ang services', 'Open services'],
  ORDER_NEXT: [(name: string) => `Mag-checkout din sa ${name}`, (name: string) => `Check out ${name} next`],

  // After an order from several suppliers
  SALAMAT_TOVRANI: ['Salamat sa order mo!', 'Thank you for your order!'],
  CONFIRMING_ORDER_FROM_LINE_BREAK: ['Kinukumpirma na ang order mo sa', 'Your order is being confirmed by'],
  OUR_PARTNERS: ['mga supplier namin', 'our partners'],
  REFUSED: [
    'Hindi tinanggap ang order na ito. Nasa cart mo pa ang mga produkto.',
    'This order was not accepted. Its goods are still in your cart.',
  ],
  MERGED: ['Kasabay ng nauna mong order', 'Comes with your earlier order'],
  OPEN_ORDER: ['Tingnan', 'View'],
  TRACK_ORDER: ['I-track ang order', 'Track order'],
});
