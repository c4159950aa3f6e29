import { productNames } from './productNames';
import { currencySign } from './settings/currency';
import { createTexts } from './texts';

const consent =
  'Sa pag-click ng save, kinukumpirma mo na ang iyong suki (end consumer/customer) ay nagbigay ng kanyang pahintulot at awtoridad sa iyo na iproseso ang kanilang personal na impormasyon upang ma-isave ang kanyang mga detalye para magamit muli sa mga susunod na transaksyon at sa mga layunin para sa marketing.';
const emptyCreditBook =
  'Mag-add na ng suki para mas madaling magpaload, maglista at maningil ng utang, at makapagbigay ng suki promos!';
const scheduleMayChange = 'Delivery schedules may change due to warehouse capability and unforeseen events.';

/** "090XXXXXXXX" -> 9: a field that shows the country code takes what follows the 0. */
const firstDigits = (example: string) => example.slice(0, -9).replaceAll('0', '');

/** Texts of several features. What one feature shows by itself stands in its own texts.ts. */
export const appStrings = createTexts({
  // Names and signs
  PESOS: [currencySign, currencySign],
  TOKARA: [productNames.Tokara, productNames.Tokara],
  BRIVO_WALLET: [productNames.BrivoWallet, productNames.BrivoWallet],
  LEDRA: [productNames.Ledra, productNames.Ledra],
  KALYO_PLUS: ['Kalyo Plus', 'Kalyo Plus'],
  VUDARUR: ['Vudarur', 'Vudarur'],
  LD3: ['LD3', 'LD3'],
  APP: ['app', 'app'],
  WELCOME: ['Welcome', 'Welcome'],

  // Buttons
  OK: ['OK', 'OK'],
  YES: ['Oo', 'Yes'],
  NO: ['Hindi', 'No'],
  ADD_ITEMS: ['Magdagdag', 'Add items'],
  ADD: ['Idagdag', 'Add'],
  BACK: ['Bumalik', 'Back'],
  BACK_TO_HOME: ['Bumalik sa home', 'Back to home'],
  BUMALIK: ['Bumalik', 'Go back'],
  CANCEL: ['Kanselahin', 'Cancel'],
  CLEAR: ['Burahin', 'Clear'],
  CLOSE: ['Isara', 'Close'],
  CONFIRM: ['Kumpirmahin', 'Confirm'],
  CONTINUE: ['Magpatuloy', 'Continue'],
  COPY: ['Kopyahin', 'Copy'],
  DONE: ['Tapos na', 'Done'],
  EDIT: ['Baguhin', 'Edit'],
  GET_STARTED: ['Magsimula', 'Get started'],
  GO_BACK_SMALL: ['Bumalik', 'Go back'],
  LEARN_MORE: ['Alamin pa', 'Learn more'],
  MESSAGE_ME: ['I-message ako', 'Message me'],
  NEXT: ['Susunod', 'Next'],
  RECEIVE_MONEY: ['Magbigay ng padala', 'Pay out money'],
  REPORT_AN_ISSUE: ['Mag-report ng problema', 'Report an issue'],
  RESEND: ['Ipadala ulit', 'Resend'],
  SAVE: ['I-save', 'Save'],
  SEE_MORE: ['Tingnan pa', 'See more'],
  SEND: ['Ipadala', 'Send'],
  SKIP: ['Laktawan', 'Skip'],
  SUBMIT: ['Ipasa', 'Submit'],
  TRY_AGAIN: ['Subukan ulit', 'Try again'],
  USE_OTHER_METHODS: ['Gumamit ng ibang paraan', 'Use another way'],
  VIEW_ALL: ['Tingnan lahat', 'See all'],
  VIEW_MORE: ['Tingnan pa', 'See more'],

  // Places of the app
  ACCOUNT: ['Account', 'Account'],
  ACTIVITIES: ['Activities', 'Activities'],
  BORROW: ['Umutang', 'Borrow'],
  CHAT: ['Chat', 'Chat'],
  CHECKOUT: ['Mag-checkout', 'Checkout'],
  MY_CART: ['Cart ko', 'My cart'],
  ORDER: ['Order', 'Order'],
  PAY: ['Magbayad', 'Pay'],
  UPDATES: ['Updates', 'Updates'],
  WALLET: ['Wallet', 'Wallet'],

  // Waiting, failing and succeeding
  LOADING: ['Sandali lang', 'Loading'],
  LOADING_MESSAGE: ['Sandali lang…', 'One moment…'],
  LOADING_PLEASE_WAIT: ['Sandali lang po…', 'Loading, please wait…'],
  NO_SUPPORTED_APPS_FOUND: ['Walang app na makakapagbukas nito', 'No app on this phone can open it'],
  SOMETHING_WENT_WRONG: ['May nangyaring hindi inaasahan.', 'Something went wrong.'],
  SOMETHING_WENT_WRONG_PLEASE_TRY_AGAIN_LATER: [
    'May nangyaring hindi inaasahan. Subukan ulit mamaya.',
    'Something went wrong. Please try again later.',
  ],
  UNABLE_TO_CONNECT_TO_THE_APP: ['Hindi maka-connect. I-check ang internet mo.', "Can't connect. Check your internet."],
  CAMERA_NOT_AVAILABLE: ['Hindi magamit ang camera.', "The camera can't be used."],
  MALAPIT_NA_ITO_MAGING_AVAILABLE_PARA_SA_IYO: [
    'Malapit na itong maging available para sa iyo.',
    'This will soon be available for you.',
  ],
  COPIED_TO_CLIPBOARD: ['Nakopya na', 'Copied'],
  PROCESSING: ['Pinoproseso', 'Processing'],
  PENDING: ['Naghihintay', 'Pending'],

  // Signing in
  MOBILE_NUMBER: ['Mobile number', 'Mobile number'],
  MOBILE_NUMBER_CAPITAL: ['Mobile number', 'Mobile number'],
  mobileFormatErrorText: [
    (example: string) => `Ilagay ang 10 numero na nagsisimula sa ${firstDigits(example)}.`,
    (example: string) => `Enter the 10 digits that begin with ${firstDigits(example)}.`,
  ],
  FULL_NAME_SMALL: ['Buong pangalan', 'Full name'],
  FIRST_NAME: ['Pangalan', 'First name'],
  LAST_NAME: ['Apelyido', 'Last name'],
  STORE_NAME: ['Pangalan ng tindahan', 'Store name'],
  ADDRESS: ['Address', 'Address'],
  OF: ['ng', 'of'],
  ATTEMPT: ['subok', 'try'],
  ATTEMPTS: ['subok', 'tries'],
  LEFT: ['na lang', 'left'],
  WALANG_NATANGGAP_NA_OTP: ['Wala pang OTP?', 'No code yet?'],
  TERMS_AND_CONDITIONS: ['Terms and Conditions', 'Terms and Conditions'],
  PRIVACY_POLICY: ['Privacy Policy', 'Privacy Policy'],

  // Ordering
  ESERVE_UNSERVICEABLE_TITLE: ['Hindi pa puwedeng umorder', 'You can’t order yet'],
  ESERVE_UNSERVICEABLE_SUBTITLE: [
    'Wala pa kaming delivery sa lugar mo. Puwede ka nang magbenta ng load at tumanggap ng bayad sa bills.',
    'We don’t deliver to your area yet. You can already sell load and take bill payments.',
  ],
  ORDER_VUDARUR: ['Mabenta malapit sa iyo', 'Best sellers near you'],
  PRODUCTS_NOT_LOADED: ['Hindi makuha ang mga produkto.', 'The products couldn’t be loaded.'],
  MIN_DOT: ['Min.', 'Min.'],
  TO_ORDER: ['para maka-order', 'to order'],
  EXCLAMATION_MIN: ['!', '!'],
  ALL_SHOPS: ['Lahat ng supplier', 'All suppliers'],
  TWO_HUNDRED_PLUS_SUPPLIERS: ['200+ supplier', '200+ suppliers'],
  CART_BONUS: ['Cart Bonus', 'Cart Bonus'],
  CASHBACK: ['cashback', 'cashback'],
  DISCOUNT: ['Discount', 'Discount'],
  SUPER_DEALS: ['Super Deals', 'Super Deals'],
  SEVEN_AM_DEALS_DESC2: ['Mga presyong hanggang 9 AM lang', 'Prices that last until 9 AM'],
  DELIVERY_FEE: ['Delivery fee', 'Delivery fee'],
  FREE_DELIVERY: ['Libre', 'Free'],
  FREE_ALL_CAPS: ['LIBRE', 'FREE'],
  NEXT_DELIVERY: ['Susunod na delivery', 'Next delivery'],
  BUKAS: ['Bukas', 'Tomorrow'],
  DELIVERY_SCHEDULE_MAY_CHANGE: [scheduleMayChange, scheduleMayChange],
  ITEMS_MAY_BE_PACKAGED_SEPARATELY: [
    'Maaaring magkahiwalay ang balot ng mga item.',
    'Items may be packaged separately.',
  ],
  ORDERING_FROM: ['Order mula sa', 'Ordering from'],
  ORDER_SUBTOTAL: ['Subtotal ng order', 'Order subtotal'],
  ORDER_TOTAL: ['Kabuuan ng order', 'Order total'],

  // Paying
  AMOUNT: ['Halaga', 'Amount'],
  TOTAL: ['Kabuuan', 'Total'],
  /** Coins that an order brings. */
  TOTAL_TOKARA_EARNED: [`Papasok sa ${productNames.Tokara} mo`, `Goes to your ${productNames.Tokara}`],
  TOTAL_PAYMENT: ['Kabuuang bayad', 'Total payment'],
  TOTAL_AMOUNT_DUE_CAPITAL: ['Kabuuang babayaran', 'Total Amount Due'],
  PROCESSING_FEE: ['Processing fee', 'Processing fee'],
  PAYMENT_METHOD_CAPITAL: ['Paraan ng bayad', 'Payment Method'],
  DATE: ['Petsa', 'Date'],
  DUE_ON: ['Bayaran sa', 'Due on'],
  DETAILS: ['Detalye', 'Details'],
  TRANSACTION_DETAILS: ['Detalye ng transaksyon', 'Transaction details'],
  MAXIMUM: ['Maximum', 'Maximum'],
  MINIMUM: ['Minimum', 'Minimum'],
  PAY_SUPPLIERS_AND_RIMBO: [
    'Babalik agad ang bayad sa supplier at Rimbo',
    'Paying suppliers and Rimbo will be back soon',
  ],

  // Customers of the store
  MY_SUKI_SMALLFONT_TEXT: [consent, consent],
  SUKI_CREDIT_EMPTY_VIEW: [emptyCreditBook, emptyCreditBook],

  // Little words
  OR: ['o', 'or'],
  NEW: ['Bago', 'New'],
  OFF: ['bawas', 'off'],
  EVERY: ['kada', 'every'],

  // A payment that was asked for again
  NOTHING_NEW: ['Walang bagong ipinadala', 'Nothing new was sent'],
  IS_EARLIER: [
    (isRepeatable: boolean) =>
      `Ito ang hiningi mo kanina, kaya hindi na namin inulit.${isRepeatable ? ' Kung gusto mo ng isa pa, magsimula ulit.' : ''}`,
    (isRepeatable: boolean) =>
      `This is the one you asked for before, so we sent nothing new.${isRepeatable ? ' For another one, start again.' : ''}`,
  ],
  IS_ANOTHER: ['Bukod pa ito sa nauna na pareho nito.', 'This is another one, besides the same one from before.'],
});
