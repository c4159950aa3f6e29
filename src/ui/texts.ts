import { createTexts } from '@/core/texts';

export const uiTexts = createTexts({
  LOADING_MESSAGE: ['Sandali lang…', 'One moment…'],
  BACK: ['Balik', 'Back'],
  CART: ['Cart', 'Cart'],
  CLEAR: ['Burahin', 'Clear'],
  CLOSE: ['Isara', 'Close'],
  NO_NETWORK: ['Walang internet. Tingnan ang data o Wi-Fi mo.', 'No internet. Check your data or Wi-Fi.'],
});
