import { createTexts } from '@/core/texts';

export const uiTexts = createTexts({
  LOADING_MESSAGE: ['Sandali lang…', 'One moment…'],
  CLOSE: ['Isara', 'Close'],
  NO_NETWORK: ['Walang internet. Tingnan ang data o Wi-Fi mo.', 'No internet. Check your data or Wi-Fi.'],
});
