import { createTexts } from '@/core/texts';

export const texts = createTexts({
  // Prices
  NAG_TAAS_ANG_PRESYO: ['Tumaas ang presyo', 'Price went up'],
  PRESYO_ROLLBACK: ['ang ibinaba', 'rollback'],
  VIEW_PRICES: ['Tingnan', 'See prices'],
  PER: ['per', 'per'],
  percentOff: [(rate: unknown) => `${rate}% off`, (rate: unknown) => `${rate}% off`],
  back: [(amount: string) => `${amount} balik`, (amount: string) => `${amount} back`],

  // Cards
  ADD_TO_CART: ['Idagdag sa cart', 'Add to cart'],
  ADDING: ['Idinadagdag…', 'Adding…'],
  RESTOCKING: ['Nire-restock', 'Restocking'],
});
