import { createTexts } from '@/core/texts';

/** Texts about a reserved delivery date. The goods for it are reserved, too. */
export const reservationTexts = createTexts({
  CHECKOUT_BEFORE_EXPIRE: [
    'Mag-checkout na! Malapit nang matapos ang reserba mo.',
    'Check out now! Your reservation ends soon.',
  ],
  CHECKOUT_BEFORE_EXPIRE_DEFAULT: [
    'Mag-checkout bago matapos ang reserba mo',
    'Check out before your reservation ends',
  ],
  DONT_LOSE_RESERVED_STOCKS: ['para hindi mawala ang nakareserbang stock', 'to keep your reserved stock'],
  RESERVED_PROMO_PACKS_AND_STOCKS: [
    'Nakareserba na sa iyo ang promo packs at stock',
    'Promo packs and stock are reserved for you',
  ],
  DELIVERY_RESERVED: ['Nakareserbang delivery', 'Delivery reserved'],
  EXPIRES_IN: ['Matatapos sa', 'Expires in'],

  // Choosing a date
  LIMITED_DELIVERY_SLOTS_TITLE: ['Ireserba ang delivery mo', 'Reserve your delivery'],
  PICK_YOUR_TO_RESERVE_DELIVERY_DATE_BEFORE_CHECKOUT: [
    'Pumili ng petsa bago mag-checkout. Hawak namin ito nang',
    'Choose a date before you check out. We hold it for',
  ],
  DELIVERY_RESERVATION_TIME: ['30 minuto', '30 minutes'],
  NO_SUPPLIER_TO_RESERVE: ['Walang supplier na puwedeng ireserba ngayon.', 'No supplier takes reservations right now.'],
  SOONEST: ['Pinakamaaga', 'Soonest'],
  DELIVERY_SLOT_AVAILABLE: ['Puwede pa', 'Available'],
  SELECT_DELIVERY_DATE: ['Ireserba ang petsang ito', 'Reserve this date'],
  NO_DELIVERY_DATES_AVAILABLE: [
    'Walang petsa na puwedeng ireserba ngayon.',
    'There are no dates to reserve right now.',
  ],

  // Shortly before the reservation ends, and after its end
  DELIVERY_RESERVATION_URGENT_MODAL_TITLE: [
    (date: string) => `Malapit nang matapos ang reserba mo sa ${date}`,
    (date: string) => `Your reservation for ${date} ends soon`,
  ],
  DELIVERY_RESERVATION_URGENT_MODAL_DESCRIPTION: [
    'Mag-checkout na para makuha ang petsang ito.',
    'Check out now to keep this date.',
  ],
  CHECKOUT_NOW: ['Mag-checkout na', 'Check out now'],
  RESERVED_DELIVERY_SLOT_EXPIRED: ['Natapos na ang reserba mo', 'Your reservation has ended'],
  RESERVED_DELIVERY_SLOT_EXPIRED_DESCRIPTION: [
    'Nasa cart mo pa ang mga item. Puwede kang pumili ulit ng petsa.',
    'Your items are still in your cart. You can choose a date again.',
  ],
  CAN_CHOOSE_AGAIN: ['Puwede kang pumili ulit ng petsa.', 'You can choose a date again.'],
  CHOOSE_DELIVERY_SLOT_AGAIN: ['Pumili ulit ng petsa', 'Choose a date again'],
});
