import { createTexts } from '@/core/texts';

/** Texts about the data that a store enters before its first order. */
export const completionTexts = createTexts({
  WHY: ['Kailangan namin ito para maihatid ang mga order mo.', 'We need these to bring your orders to you.'],
  ADDED: ['Nailagay na', 'Added'],
  SAVING_DATA: ['Tinitingnan ang lugar ng tindahan mo…', 'Checking the place of your store…'],
  NOT_CHECKED: [
    'Hindi matingnan kung naghahatid kami diyan. Subukan ulit.',
    'We couldn’t check whether we deliver there. Please try again.',
  ],

  STORE_ADDRESS: ['Address ng tindahan', 'Store address'],
  STORE_ADDRESS_HINT: ['Dito namin ihahatid ang mga order.', 'This is where your orders go.'],
  ADD_ADDRESS: ['Idagdag ang address para makapagpatuloy.', 'Add your address to go on.'],
  STORE_PHOTO: ['Litrato ng tindahan', 'Photo of your store'],
  STORE_PHOTO_HINT: ['Ipakita ang harap, para mahanap ka ng delivery.', 'Show the front, so that deliveries find you.'],
  ADD_PHOTO: ['Idagdag ang litrato para makapagpatuloy.', 'Add your photo to go on.'],
  LOCATION: ['Lokasyon', 'Location'],
  LOCATION_HINT: ['I-pin ang tindahan mo sa mapa.', 'Pin your store on the map.'],
  ADD_LOCATION: ['Idagdag ang lokasyon para makapagpatuloy.', 'Add your location to go on.'],
  BUSINESS_NAME: ['Pangalan ng negosyo', 'Business name'],
  BUSINESS_TYPE: ['Uri ng negosyo', 'Type of business'],
  GSTIN: ['GSTIN', 'GSTIN'],
  GSTIN_HINT: ['Tax number ng negosyo mo', 'The tax number of your business'],

  // The screens on which the owner enters the store's name and tax number
  WHAT_IS_ITS_NAME: ['Ano ang pangalan ng tindahan mo?', 'What is the name of your store?'],
  BUSINESS_NAME_PLACEHOLDER: ['Hal. Aling Nena Store', 'E.g. Aling Nena Store'],
  GSTIN_DESCRIPTION: [
    'Nasa registration ng negosyo mo ito. 15 letra at numero.',
    'It stands on your registration: 15 letters and digits.',
  ],
  INVALID_GSTIN: [
    'Hindi ito tamang GSTIN. Tingnan ulit ang mga letra at numero.',
    'This is no valid GSTIN. Check its letters and digits.',
  ],

  // The question before an order without a tax number
  CONTINUE_WITHOUT_GSTIN: ['Magpatuloy nang walang GSTIN?', 'Go on without a GSTIN?'],
  ADD_YOUR_GSTIN_MAY_SAVE: [
    'Puwede kang makatipid sa tax kapag may GSTIN ka. Maidadagdag mo rin ito sa',
    'With a GSTIN you may save taxes. You can also add it later in',
  ],
  MY_ACCOUNT_DETAILS: ['Account at security', 'Account and security'],
  DONT_ASK_ME_AGAIN: ['Huwag nang itanong ulit', 'Don’t ask me again'],
  ADD_GSTIN: ['Idagdag ang GSTIN', 'Add GSTIN'],
  SKIP_AND_CHECKOUT: ['Laktawan at mag-checkout', 'Skip and check out'],
});
