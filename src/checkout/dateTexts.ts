import { createTexts } from '@/core/texts';

const scheduleMayChange = 'Delivery schedules may change due to warehouse capability and unforeseen events.';

export const dateTexts = createTexts({
  CHOOSE_YOUR_DELIVERY_DATE: ['Pumili ng petsa ng delivery', 'Choose your delivery date'],
  KAILAN_MO_NAIS_IPADELIVER: ['Kailan mo gustong dumating ang order?', 'When should your order arrive?'],
  NO_DELIVERY_DATE_SELECTED: ['Pumili muna ng petsa ng delivery.', 'Choose a delivery date first.'],
  CHOOSE_A_DATE: ['Pumili ng petsa', 'Choose a date'],
  DELIVER_ON: [(date: string) => `I-deliver sa ${date}`, (date: string) => `Deliver on ${date}`],

  // While dates are loading, and if there are none
  LOADING_DELIVERY_DATES: ['Kinukuha ang mga petsa ng delivery…', 'Getting the delivery dates…'],
  CHECKING_AVAIL_PAYMENT_OPTIONS: ['Tinitingnan ang mga paraan ng bayad…', 'Checking the ways to pay…'],
  DATES_NOT_LOADED: ['Hindi makuha ang mga petsa ng delivery.', "The delivery dates couldn't be loaded."],
  UNABLE_TO_GET_DELIVERY_DATES: ['Hindi makuha ang mga petsa ng delivery', "Can't get the delivery dates"],
  DELIVERY_DATES_FETCHED_EMPTY: [
    'Wala pang petsa ng delivery ang supplier na ito.',
    'This supplier has no delivery dates yet.',
  ],
  NO_DATES: [
    'Walang petsa ng delivery sa ngayon. Subukan ulit mamaya.',
    'There are no delivery dates right now. Try again later.',
  ],

  // Notes about a date
  DELIVERY_SCHEDULE_MAY_CHANGE: [scheduleMayChange, scheduleMayChange],
  TODAY: ['Ngayon', 'Today'],
  PRIORITY_DELIVERY: ['Priority delivery', 'Priority delivery'],
  GUARANTEED_DELIVERY: ['Siguradong darating sa araw na ito', 'Sure to arrive on this day'],
  FLEXIBLE_DELIVERY: ['Puwedeng dumating nang mas huli', 'May arrive later'],
  HAS_ORDER: ['May order ka na sa araw na ito', 'You have an order that day'],
  NO_DELIVERY: ['Walang delivery sa araw na ito', 'No delivery on this day'],
  BELOW_MINIMUM: [
    (amount: string) => `Magdagdag ng ${amount} para sa araw na ito`,
    (amount: string) => `Add ${amount} to choose this day`,
  ],

  // Shown before the owner places an order that arrives soon
  ARRIVES_TODAY: ['Darating ang order mo ngayong araw', 'Your order arrives today'],
  ARRIVES_TOMORROW: ['Darating ang order mo bukas', 'Your order arrives tomorrow'],
  ARRIVES_ON: [(date: string) => `Darating ang order mo sa ${date}`, (date: string) => `Your order arrives on ${date}`],
  SOON_FEES: [
    (fees: string) => `${fees} ang delivery sa petsang ito. Babayaran ito sa rider.`,
    (fees: string) => `Delivery on this date costs ${fees}. You pay it to the rider.`,
  ],
  SOON_FREE: ['Libre ang delivery sa petsang ito.', 'Delivery on this date is free.'],
  KEEP_DATE: ['Ituloy ang order', 'Place my order'],

  // On which days a supplier delivers
  DELIVERY_SCHEDULE: ['Schedule ng delivery', 'Delivery schedule'],
  ANG_DELIVERY_SA_INYONG_AREA: ['Ang delivery sa inyong area ay', 'Deliveries to your area are'],
  EVERYDAY: ['araw-araw', 'every day'],
  TUWING: ['tuwing', 'on'],
  CHOOSE_DELIVERY_DATE: ['at ikaw ang pipili ng petsa pag-order mo.', 'and you choose the date when you order.'],
  EARLIEST: ['Pinakamaaga', 'Earliest'],
  UMORDER_BAGO_MAG: ['Umorder bago mag-', 'Order before '],

  // A date that isn't available any more
  PASENSYA_NA_TOVRANI: ['Pasensya na!', 'Sorry!'],
  DELIVERY_DATE_IS_AVAILABLE_FOR: ['Wala nang delivery sa', 'There is no delivery anymore on'],
  PUMILI_NG_BAGONG_DELIVERY_DATE: ['Pumili ng bagong petsa', 'Choose another date'],
});
