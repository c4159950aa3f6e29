import { createTexts } from '@/core/texts';

/** A delivery date, and the goods for it, that are held for a while. */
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
});
