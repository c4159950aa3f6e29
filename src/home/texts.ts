import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

export const texts = createTexts({
  GOOD_MORNING: ['Magandang umaga', 'Good morning'],
  GOOD_AFTERNOON: ['Magandang hapon', 'Good afternoon'],
  GOOD_EVENING: ['Magandang gabi', 'Good evening'],

  // Shortcuts
  PAY_BILLS: ['Bayad bills', 'Pay bills'],

  MY_QRPH: ['QR Ph ko', 'My QR Ph'],
  SCAN_QR: ['Mag-scan ng QR', 'Scan QR'],
  MY_MONEY: ['Pera ko', 'My money'],

  // Suppliers
  USE_YOUR: ['Bayaran gamit ang', 'Pay with your'],
  VIEW_MORE_DESCRIPTION: ['Lahat ng paninda ng supplier', 'Everything that the supplier sells'],
  UNLOCK_EXTRA_SAVINGS: ['Makatipid pa', 'Save even more'],
  CLAIM_VOUCHER_BEFORE_EXPIRY: ['Gamitin ang voucher bago mag-expire', 'Use your vouchers before they expire'],

  // Store credit that the store can't use yet
  LEDRA_FOR_ORDERS_TITLE: ['Umorder ngayon, bayaran mamaya', 'Order now, pay later'],
  LEDRA_FOR_ORDERS_1: ['Kumpletuhin ang profile ng tindahan para magamit ang', "Complete your store's profile to use"],
  LEDRA_FOR_ORDERS_3: ['sa mga order mo.', 'for your orders.'],
  LEDRA_TITLE: [`Hindi pa bukas ang ${productNames.Ledra} mo`, `Your ${productNames.Ledra} isn't open yet`],
  LEDRA_REASON: ['Umorder muna para mabuksan ito.', 'Place an order first to open it.'],
  COMPLETE_PROFILE: ['Kumpletuhin ang profile', 'Complete profile'],

  OFFERS_FOR_YOU: ['Mga alok para sa iyo', 'Offers for you'],

  // Suppliers
  ORDER_FROM: ['Umorder sa', 'Order from'],
  ADD_MORE: ['Dagdagan', 'Add more'],
  SUPPLIERS_NOT_LOADED: ['Hindi makuha ang mga supplier.', "The suppliers couldn't be loaded."],
  NO_SUPPLIERS: ['Wala pang supplier na naghahatid sa inyo.', 'No supplier delivers to you yet.'],

  // The store's own tools
  CREDIT_BOOK: ['Listahan ng utang', 'Credit book'],
  CONTACTS_REFUSED: ['Kailangan ang contacts mo', 'Your contacts are needed'],
  ALLOW_CONTACTS: ['Payagan ito sa settings ng phone.', "Allow it in your phone's settings."],

  BEST_SELLERS: ['Mga mabenta', 'Best sellers'],
  WHATS_NEW_QUESTION_MARK: ["Ano'ng bago?", "What's new?"],
});
