import { createTexts } from '@/core/texts';

export const orderTexts = createTexts({
  ORDER_DETAILS: ['Detalye ng order', 'Order details'],
  ORDER_NOT_LOADED: ['Hindi makuha ang order.', "Your order couldn't be loaded."],
  ORDER_NOT_FOUND: ['Wala sa tindahan mo ang order na ito.', "Your store doesn't have this order."],

  TRACKING_ID: ['Tracking ID', 'Tracking ID'],
  ORDER_NUMBER: ['Order #', 'Order #'],
  ORDER_IS_PROCESSING: ['Pinoproseso ang order', 'Processing your order'],
  ORDER_PENDING: ['Hinihintay ang supplier', 'Waiting for the supplier'],
  DATE_ORDERED: ['Inorder noong', 'Ordered'],
  DATE_DELIVERED: ['Na-deliver noong', 'Delivered'],
  NEW_DELIVERY_DATE: ['Bagong delivery:', 'New delivery:'],
  DATE_CANCELLED: ['Kinansela noong', 'Cancelled'],
  RATE_ORDER: ['I-rate ang order', 'Rate my order'],
  RATE_DELIVERY: ['I-rate ang delivery', 'Rate the delivery'],

  // The ordered items
  ORDER_SUMMARY: ['Laman ng order', 'Order summary'],
  ITEMS: ['Item', 'Items'],
  PRICE: ['Presyo', 'Price'],
  QTY: ['Dami', 'Qty'],
  INCLUSIONS: ['Kasama sa bundle', 'In this bundle'],
  NOTE: ['Note:', 'Note:'],
  PACKAGED_SEPARATELY: ['Items may be packaged separately.', 'Items may be packaged separately.'],
  FROM_BUNDLE: ['(Mula sa bundle)', '(From a bundle)'],
  TEMPORARILY_UNAVAILABLE: ['Hindi available ngayon', 'Temporarily unavailable'],

  // The payment
  PAYMENT_BREAKDOWN: ['Detalye ng bayad', 'Payment breakdown'],
  GOODS: ['Paninda', 'Goods'],
  PRIORITY_FEE: ['Priority fee', 'Priority fee'],
  TOTAL_NET_SAVINGS: ['Kabuuang natipid', 'Total net savings'],
  ANG_SAVINGS_MO_AY_NABAWAS_NA_SA_AMOUNT_DUE: ['Nabawas na ito sa babayaran mo', 'Already taken off the amount due'],
  PAID_WITH: [(name: string) => `Bayad sa ${name}`, (name: string) => `Paid with ${name}`],
  PAYING_WITH: [(name: string) => `Babayaran sa ${name}`, (name: string) => `Paying with ${name}`],
  RETURNED_TO: [(name: string) => `Naibalik sa ${name}`, (name: string) => `Returned to ${name}`],
  CARD: ['card', 'card'],
  INCLUSIVE_OF_AT_IF_APPLICABLE: ['Cash on delivery, kasama na ang tax', 'Cash on delivery, tax included'],
  DELIVERY_DATE: ['Araw ng delivery', 'Delivery date'],
  A_FULL_REFUND_WILL_BE_PROCESSED: [
    'Ibabalik sa card mo ang buong bayad.',
    'Your whole payment will be refunded to your card.',
  ],
  YOUR_ORDER_TOTAL_HAS_BEEN_UPDATED: ['Nagbago ang kabuuan ng order mo.', 'Your order total has been updated.'],
  WILL_BE_REFUNDED_TO_YOUR_CARD: ['ang ibabalik sa card mo.', 'will be refunded to your card.'],
});
