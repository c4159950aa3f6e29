import { envConfig } from '@/core/settings/envConfig';
import { createTexts } from '@/core/texts';

const words = createTexts({
  stock: ['Hatid ang stock sa tindahan mo', 'Stock comes to your store'],
  credit: ['Order ngayon, bayad mamaya', 'Order now, pay later'],
  services: ['Benta ng load, dagdag kita', 'Sell load, earn more'],
});

/** Describes a picture of the first screens, for owners who can't see it. */
export const landingWords = (key = '') => `${envConfig.app}. ${words[key as keyof typeof words] ?? ''}`.trim();
