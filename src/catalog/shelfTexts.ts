import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

export const texts = createTexts({
  searchIn: [(supplier: string) => `Hanapin sa ${supplier}`, (supplier: string) => `Search ${supplier}`],
  SHELF_NOT_LOADED: ['Hindi makuha ang mga kategorya.', 'The categories couldn’t be loaded.'],
  NOTHING_HERE: [
    'Wala pang produkto dito. Tumingin muna sa ibang kategorya.',
    'There are no products here yet. Have a look at another category.',
  ],
  NO_CATEGORIES: ['Wala pang binebenta ang supplier na ito.', 'This supplier doesn’t sell anything yet.'],
  sellsOutside: [
    (supplier: string) => `May sariling page ang ${supplier}. Doon ka puwedeng umorder.`,
    (supplier: string) => `${supplier} has a page of its own. You can order there.`,
  ],
  openPage: [(supplier: string) => `Buksan ang ${supplier}`, (supplier: string) => `Open ${supplier}`],
  ALL: ['Lahat', 'All'],
  RECOMMENDED_FOR_YOU: ['Para sa iyo', 'Recommended for you'],
  SORRY_NAG_RERESTOCK_PA_KAMI: ['Pasensya na, nire-restock pa ito.', 'Sorry, we are restocking these.'],
  ORDER_CART_BONUS_ITEMS: ['Umorder para sa Cart Bonus', 'Order for your Cart Bonus'],
  FULFILLED_AND_DELIVERED_BY: ['Inihanda at ihahatid ng', 'Fulfilled and delivered by'],
  MY_TOP_ITEMS_LINE_BREAK: ['Madalas\ni-order', 'My top\nitems'],

  // The dialog that opens when the owner leaves the daily deals
  DAILY_DEALS_TITLE: ['Huwag palampasin ang susunod na deals', 'Don’t miss the next deals'],
  DAILY_DEALS_SUBTITLE: [
    'Ime-message ka namin sa Messenger tuwing may bagong daily deals.',
    'We’ll message you on Messenger whenever there are new daily deals.',
  ],
  DAILY_DEALS_SUBSCRIBE_BTN: ['Mag-subscribe sa Messenger', 'Subscribe on Messenger'],

  // The checkout bar below the products
  QUICK_CHECKOUT_SUBTEXT: [
    (_: number) => 'item sa cart',
    (quantity: number) => (quantity === 1 ? 'item in cart' : 'items in cart'),
  ],
  CREDIT_TODAY: [`${productNames.Ledra}, ngayong araw`, `${productNames.Ledra}, today`],
  MAAARI_MO_PANG_GAMITIN_ANG: ['Maaari mo pang gamitin ang', 'You can pay with'],
  itemsAdded: [
    (count: number) => `${count} item ang naidagdag`,
    (count: number) => `${count} ${count === 1 ? 'item' : 'items'} added`,
  ],
});
