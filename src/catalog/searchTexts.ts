import { createTexts } from '@/core/texts';

export const texts = createTexts({
  SEARCH_IN: ['Maghanap sa', 'Search in'],
  THIS_SUPPLIER: ['supplier na ito', 'this supplier'],
  RECENT: ['Mga huling hinanap', 'Recent'],
  TRENDING: ['Mabenta ngayon', 'Trending'],
  hits: [(count: number) => `${count} produkto`, (count: number) => `${count} ${count === 1 ? 'product' : 'products'}`],
  nothingFound: [(words: string) => `Walang nahanap na “${words}”`, (words: string) => `Nothing found for “${words}”`],
  TRY_OTHER_WORDS: [
    'Subukan ang ibang salita, o tingnan ang mga super deal.',
    'Try other words, or have a look at the super deals.',
  ],
  notSoldBy: [
    (supplier: string, words: string) => `Walang “${words}” sa ${supplier}.`,
    (supplier: string, words: string) => `Nothing for “${words}” at ${supplier}.`,
  ],
});
