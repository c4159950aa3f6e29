import { createTexts } from '@/core/texts';

export const uiTexts = createTexts({
  LOADING_MESSAGE: ['Sandali lang…', 'One moment…'],
  BACK: ['Balik', 'Back'],
  CART: ['Cart', 'Cart'],
  CLEAR: ['Burahin', 'Clear'],
  CLOSE: ['Isara', 'Close'],
  LESS: ['Bawasan', 'Less'],
  MORE: ['Dagdagan', 'More'],
  QUANTITY: ['Dami', 'Quantity'],
  SEARCH: ['Maghanap', 'Search'],
  SEARCH_ALL_PRODUCTS: ['Maghanap ng produkto', 'Search all products'],
  DONE: ['Tapos na', 'Done'],
  ERASE: ['Burahin', 'Erase'],
  MORE_CAPITAL: ['Pa', 'More'],
});
