import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra, BrivoWallet } = productNames;

export const tourTexts = createTexts({
  // The introduction
  PROCESSING_FEE_DESC: [
    `Bayaran ang mga supplier mo gamit ang ${Ledra}. Makikita mo ang fee bago ka magbayad.`,
    `Pay your suppliers with ${Ledra}. You see the fee before you pay.`,
  ],
  HANAPIN_LANG_DESC: ['Hanapin lang ang', 'Just look for the'],
  LOGO_AT: ['sa counter at i-scan ang code.', 'sign at the counter and scan the code.'],
  VIEW_SUPPLIERS_LIST: ['Tingnan ang mga supplier', 'See the suppliers'],

  // Favourite suppliers
  SAANG_SUPPLIERS: ['Saan ka namimili ng stock?', 'Where do you buy your stock?'],
  FAVOURITE_UPTO_THREE_SUPPLIERS: ['Pumili ng hanggang tatlong supplier.', 'Choose up to three suppliers.'],
  SEARCH_A_SUPPLIER: ['Maghanap ng supplier', 'Search a supplier'],
  SAVE_SUPPLIER: ['I-save ang pinili', 'Save my choice'],
  DIDNT_FIND_SUPPLIERS: ['Wala rito ang supplier ko', "My supplier isn't here"],
  NO_SUCH_SUPPLIER: ['Walang ganitong supplier.', 'There is no such supplier.'],
  COMPLETE_VIRTUAL_TOUR: [
    'Subukan muna kung paano magbayad. Walang perang gagalaw.',
    'See first how you pay. No money moves.',
  ],
  UNLOCK_TOUR: ['Simulan', 'Start'],
  ANTAYIN_ANG_AMING: [
    'Nadadagdagan pa ang mga supplier. Tingnan mo ulit sa susunod.',
    "We're adding more suppliers. Please check back soon.",
  ],

  // A visit to a supplier, step by step
  PUMUNTA_SA_ANG: ['Pumunta sa supplier mo', 'Go to your supplier'],
  HANAPIN_ANG: ['Hanapin ang', 'Look for the'],
  TO_CHECK: ['sa counter nila', 'sign at the counter'],
  KUNIN: ['Kunin ang mga bibilhin mo', 'Take what you want to buy'],
  PARA_MAGBAYAD: ['Sabihin sa staff kung paano ka magbabayad', 'Tell the staff how you want to pay'],
  BUKSAN: ['I-scan ang', 'Scan the'],
  CODE_SUPPLIER: ['code ng supplier', 'code of the supplier'],
  I_INPUT_SUPPLIER: ['Ilagay kung magkano ang babayaran', 'Enter how much you pay'],
  TANDAN: ['Itanong muna sa supplier kung tama ito.', 'Check the amount with your supplier first.'],
  PILING: [`Piliin ang ${Ledra}`, `Choose ${Ledra}`],
  ANTAYIN: ['Ipakita sa staff na bayad ka na', 'Show the staff that you have paid'],

  // Hints for tapping the pictures
  TAP_DOOR: ['I-tap ang pinto', 'Tap the door'],
  TAP_SIGN: ['I-tap ang QR Ph', 'Tap the QR Ph sign'],
  TAP_BASKET: ['I-tap ang basket', 'Tap the basket'],
  TAP_STAFF: ['I-tap ang staff', 'Tap the staff'],
  TAP_ANSWER: ['I-tap ang sagot mo', 'Tap your answer'],
  TAP_PHONE: ['I-tap ang phone', 'Tap the phone'],
  TAP_KEYS: ['I-tap ang mga numero', 'Tap the numbers'],
  TAP_LEDRA: [`I-tap ang ${Ledra}`, `Tap ${Ledra}`],
  TAP_TO_CONTINUE: ['I-tap para magpatuloy', 'Tap to continue'],

  KAILAN_MO_BALAK: ['Kailan ka pupunta sa supplier mo?', 'When do you want to go to your supplier?'],
  WE_WILL_REMIND: [
    'Piliin ang kaya mo. Puwede ka pa ring pumunta anumang oras.',
    'You can still go whenever you like.',
  ],
  VISIT_OPTIONS: [
    { today: 'Ngayong araw', week: 'Ngayong linggo', month: 'Ngayong buwan', later: 'Hindi ko pa alam' },
    { today: 'Today', week: 'This week', month: 'This month', later: "I don't know yet" },
  ],
  COMPLETE: ['Tapusin', 'Finish'],

  // The end of the tour
  MAY: ['May', 'You have'],
  VUDARUR_LIMIT: [`${Ledra} limit`, `of your ${Ledra} limit`],
  KA_NA_PWEDE: ['ka na magagamit sa mga supplier mo.', 'to use at your suppliers.'],
  MAARING_GAMIT_ING: ['Puwede ka nang magbayad sa mga supplier gamit ang', 'You can pay your suppliers with'],
  LEDRA_OR: [`${Ledra} o`, `${Ledra} or`],
  BRIVO_WALLET_EXCLAMATION: [`${BrivoWallet}!`, `${BrivoWallet}!`],
  KU_LANG: ['Kulang ang limit mo?', 'Need a higher limit?'],
  GO_TO_SCAN_SUPPLIERS: ['Magbayad sa supplier', 'Pay a supplier'],
});
