import { createTexts } from '@/core/texts';

export const shopTexts = createTexts({
  TITLE: ['Online shopping', 'Online shopping'],
  SHOPS: ['Saan ka mamimili?', 'Where do you want to shop?'],
  SEE_MORE: ['Iba pa', 'See more'],
  NOTHING_SOLD: ['Wala pang produkto ngayon.', 'There are no products right now.'],
  NO_SUPPORTED_APPS: ['Walang app na makapagbukas nito.', 'No app on this phone can open this.'],
  BUY_AT: [(shop: string) => `Bilhin sa ${shop}`, (shop: string) => `Buy at ${shop}`],
  REVIEWS: [(count: number) => `(${count})`, (count: number) => `(${count})`],
});
