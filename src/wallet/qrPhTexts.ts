import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { BrivoWallet } = productNames;

export const qrPhTexts = createTexts({
  GETTING_STATUS: ['Tinitingnan ang QR mo…', 'Looking up your code…'],
  ASKING_FOR_CODE: ['Hinihingi ang QR mo…', 'Asking for your code…'],
  SENDING_ANSWER: ['Ipinapadala ang sagot mo…', 'Sending your answer…'],
  STATUS_NOT_LOADED: ['Hindi makuha ang status ng QR mo.', "Couldn't get how your code stands."],
  NOT_UPDATED: [
    'Hindi pa ito mababago. Subukan ulit kapag hawak mo na ang standee.',
    "This can't be changed yet. Try again once you have your standee.",
  ],

  // Reasons to get a QR code
  ACCEPT_TITLE: ['Tumanggap ng bayad gamit ang isang QR', 'Get paid by one QR code'],
  ACCEPT_TEXT: [
    `Babayaran ka ng mga suki mula sa app nila. Pumapasok ito agad sa ${BrivoWallet} mo.`,
    `Customers pay you from their own app. It arrives in your ${BrivoWallet} right away.`,
  ],
  WHY: ['Bakit maganda ito', 'Why stores like it'],
  NO_CHANGE: ['Wala nang hahanaping panukli', 'No more looking for change'],
  NO_CHANGE_TEXT: ['Eksakto ang bayad, kahit magkano.', 'They pay the exact amount, whatever it is.'],
  NO_FAKE_MONEY: ['Walang pekeng pera', 'No fake money'],
  NO_FAKE_MONEY_TEXT: ['Nakikita mo agad kung sino ang nagbayad.', 'You see at once who has paid.'],
  USE_IT_AGAIN: ['Magagamit mo ulit agad', 'Yours to use right away'],
  USE_IT_AGAIN_TEXT: ['Ipambayad sa order, load at bills.', 'Spend it on orders, load and bills.'],
  WHO_CAN_PAY: ['Kahit aling app na ito', 'From any of these apps'],
  SHOW_ALL: ['Ipakita lahat', 'Show all'],
  SHOW_LESS: ['Mas kaunti', 'Show less'],
  QUESTIONS: ['Mga tanong', 'Questions'],
  IS_IT_FREE: ['Libre ba ito?', 'Is it free?'],
  IS_IT_FREE_ANSWER: [
    'Libre ang QR at ang standee na ihahatid namin.',
    'The code is free, and so is the standee that we bring.',
  ],
  HOW_LONG: ['Gaano katagal bago magamit?', 'How long does it take?'],
  HOW_LONG_ANSWER: [
    'Handa ang QR sa app sa loob ng ilang minuto. Darating ang standee pagkatapos ng ilang araw.',
    'The code in the app is ready within minutes. The standee comes some days later.',
  ],
  WHERE_IS_MONEY: ['Saan pumapasok ang bayad?', 'Where does the money go?'],
  WHERE_IS_MONEY_ANSWER: [
    `Sa ${BrivoWallet} mo, sa loob ng isang minuto.`,
    `Into your ${BrivoWallet}, within a minute.`,
  ],
  BANNER_BOLD: ['Suki mo, bayad agad.', 'Paid on the spot.'],
  BANNER: ['Isang scan lang ang layo.', 'One scan is all it takes.'],
  GET_FREE_CODE: ['Kunin ang libreng QR', 'Get your free code'],
  USE_MY_CODE: ['Gamitin ang QR ko', 'Use my code'],
  NOT_QUALIFIED: [
    'Kumpletuhin muna ang profile ng tindahan at umorder, para mabuksan ang mga serbisyo.',
    "Complete your store's profile and place an order first: that opens the services.",
  ],

  // Giving cash to a customer
  CASHOUT_TITLE: ['Mag-cash out para sa suki', 'Cash out for a customer'],
  CASHOUT_1: ['Ipa-scan sa suki ang QR mo.', 'Have your customer scan your code.'],
  CASHOUT_2: ['Babayaran nila ang halagang gusto nilang makuha.', 'They pay the amount that they want in cash.'],
  CASHOUT_3: [
    `Kapag pumasok na sa ${BrivoWallet} mo, iabot ang cash.`,
    `Once it is in your ${BrivoWallet}, hand them the cash.`,
  ],

  // The code
  PENDING_TITLE: ['Ginagawa na ang QR mo', 'Your code is being made'],
  PENDING_TEXT: [
    'Ilang minuto lang ito. Lalabas ang QR dito kapag handa na.',
    'This takes a few minutes. The code shows here once it is ready.',
  ],
  SHARE: ['I-share', 'Share'],
  SAVED: ['Na-save na ang QR sa phone mo.', 'Your code is saved on your phone.'],
  NOT_SAVED: ['Hindi na-save ang QR. Subukan ulit.', "Your code wasn't saved. Try again."],
  NOT_SHARED: ['Hindi ma-share ang QR. Subukan ulit.', "Your code couldn't be shared. Try again."],
  CODE_NOT_LOADED: ['Hindi makuha ang QR mo.', "Couldn't get your code."],
  NO_CODE_YET: ['Wala ka pang QR Ph', 'You have no QR Ph code yet'],
  NO_CODE_YET_TEXT: ['Libre ito, at handa sa loob ng ilang minuto.', "It's free, and ready within minutes."],
  STANDEE_TEXT_NEW_processing: ['Ginagawa na ang standee mo', 'We are making your standee'],
  STANDEE_TEXT_ON_THE_WAY: ['Papunta na ang standee mo', 'Your standee is on its way'],
  STANDEE_TEXT_REDELIVERED: ['Ihahatid ulit ang standee mo', 'Your standee will be brought again'],
  STANDEE_TEXT_DELIVERED: ['Nasa iyo na ang standee mo', 'Your standee has been delivered'],
  STANDEE_TEXT_FAILED_VALIDATION_FAILED_DEFAULT: ['Gumagana ang QR sa app mo', 'The code in your app works'],
  VIEW_STATUS: ['Tingnan ang status', 'View status'],
  ACTIVATE: ['I-activate', 'Activate it'],
  SEE_WHO_HAS_PAID: ['Tingnan ang mga nagbayad', 'See who has paid'],
  REPORT_AN_ISSUE: ['May problema', 'Report an issue'],
  NEED_HELP: ['Ano ang maitutulong namin?', 'How can we help?'],
  MY_REPORTS: ['Tingnan ang mga report ko', 'See my reports'],

  // The standee
  ACTIVATE_QR_CODE: ['I-activate ang standee', 'Activate your standee'],
  NOT_YOUR_CODE: ['Hindi ito ang QR mo', "This isn't your code"],
  NOT_YOUR_CODE_TEXT: [
    'I-scan ang QR sa standee na inihatid namin.',
    'Scan the code on the standee that we have brought.',
  ],
  SCAN_AGAIN: ['I-scan ulit', 'Scan again'],
  NEW_PROCESSING_TITLE: ['Ginagawa na namin ito', 'We are working on it'],
  NEW_PROCESSING_CONTENT: ['Ihahatid namin ang standee kapag handa na.', 'We bring your standee once it is ready.'],
  NEW_PROCESSING_BACK_TO_QR: ['Bumalik sa QR ko', 'Back to my code'],
  DELIVERED_TITLE: ['Tama ba ang pangalan?', 'Is the name right?'],
  QR_STATUS_TITLE: ['Isang tingin lang', 'One look is enough'],
  QR_STATUS_STEP1_CONTENT: [
    'Tingnan kung pangalan ng tindahan mo ang nasa standee.',
    "See whether your store's name is on the standee.",
  ],
  CONFIRM_DELIVERY: ['Tama ang pangalan', 'The name is right'],
  WRONG_NAME_IN_QR: ['Mali ang pangalan', 'The name is wrong'],
  VALIDATION_FAILED_TITLE: ['Aayusin namin ito', 'We will put this right'],
  VALIDATION_FAILED_CONTENT: [
    'May mali sa standee mo. Gagawa kami ng bago, at magagamit mo pa rin ang QR sa app.',
    'Something is wrong with your standee. We make a new one; the code in your app still works.',
  ],
  READY_TITLE: ['Handa na ang QR mo!', 'Your code is ready!'],
  READY_STEPS: ['Paano ka babayaran', 'How you get paid'],
  READY_1: ['Ilagay ang standee sa harap ng tindahan.', 'Put the standee where customers see it.'],
  READY_2: ['Ini-scan ito ng suki at inilalagay ang halaga.', 'They scan it and enter the amount.'],
  READY_3: ['Makikita mo agad ang bayad sa app.', 'You see the payment in your app at once.'],

  // Top-up by the store's own code
  TOP_UP_TITLE: ['Mag-top up gamit ang sarili mong QR', 'Top up by your own code'],
  TOP_UP_1: ['I-save ang QR mo.', 'Save your code.'],
  TOP_UP_2: [
    'Buksan ang e-wallet o app ng bangko mo, at i-upload ang QR.',
    "Open your e-wallet's or bank's app and upload the code.",
  ],
  TOP_UP_3: [
    `Ilagay ang halaga. Pumapasok ito agad sa ${BrivoWallet} mo.`,
    `Enter the amount. It arrives in your ${BrivoWallet} right away.`,
  ],
  SHOW_MY_CODE: ['Ipakita ang QR ko', 'Show my code'],
  TOP_UP_VIA: [(way: string) => `Mag-top up: ${way}`, (way: string) => `Top up: ${way}`],
  EWALLET_OR_BANK: ['e-wallet o bangko', 'e-wallet or bank'],
  INSTANT_NO_ADDITIONAL_FEES: ['Pumapasok agad, walang dagdag na bayad', 'Right away, without extra fees'],
  SAVE_MY_CODE: ['I-save ang QR ko', 'Save my code'],
  NO_CODE_TO_SAVE: [
    'Wala ka pang QR na mase-save. Kunin muna ang libre mong QR.',
    'You have no code to save yet. Get your free one first.',
  ],
});
