import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';

const words = createTexts({
  stock: ['Hatid ang stock sa tindahan mo', 'Stock comes to your store'],
  credit: ['Order ngayon, bayad mamaya', 'Order now, pay later'],
  services: ['Benta ng load, dagdag kita', 'Sell load, earn more'],
});

/** The text that a screen reader says for a picture on the first screens. */
export const landingWords = (key = '') => `${envConfig.app}. ${words[key as keyof typeof words] ?? ''}`.trim();
