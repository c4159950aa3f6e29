import { createTexts } from '@/core/texts';

/** Texts for choosing a service and its provider. */
export const providerTexts = createTexts({
  SERVICES: ['Serbisyo', 'Services'],
  HISTORY: ['History', 'History'],
  SELL_LOAD: ['Magbenta ng load,\nkumita lagi', 'Sell load,\nearn every time'],
  SELL_LOAD_NOW: ['Magbenta ng load', 'Sell load now'],
  REMITTANCE: ['Padala', 'Remittance'],
  OTHER_SERVICES: ['Mga serbisyo', 'All services'],
  SERVICES_MISSING: ['Hindi makuha ang ibang serbisyo.', 'Some services couldn’t be loaded.'],
  FETCHING_SERVICES: ['Kinukuha ang listahan…', 'Getting the list…'],
  NOT_LOADED: ['Hindi makuha ang listahan. Subukan ulit.', 'The list couldn’t be loaded. Please try again.'],
  SEARCH: ['Hanapin ang pangalan', 'Search by name'],
  NOTHING_FOUND: ['Walang ganito. Subukan ang ibang salita.', 'Nothing like that. Try another word.'],
  FREQUENTLY_USED_BILLERS: ['Madalas bayaran', 'Frequently used'],
  BILLER_CATEGORIES: ['Mga kategorya', 'Categories'],
  AVAILABLE_BILLERS: ['Lahat ng biller', 'Available billers'],
  NO_ACTIVE_BILLERS: ['Wala pang biller dito ngayon.', 'There are no billers here right now.'],
  CHECKING: ['Tinitingnan kung available…', 'Checking whether it is available…'],
  WALANG_AVAILABLE_OPTIONS: ['Wala pang mapipili rito', 'There is nothing to choose here yet'],
  BALIKAN_ULIT_MAMAYA: ['Balikan ulit mamaya.', 'Please come back later.'],
  BACK_TO_KALYO: ['Bumalik sa serbisyo', 'Back to services'],
});
