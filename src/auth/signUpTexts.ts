import { createTexts } from '@/core/texts';

const followUs = {
  ph: 'Habang naghihintay, i-follow kami para sa mga balita.',
  eng: 'Until then, follow us for news.',
};

/**
 * Returns the digits with which the owner's entry has to begin: "9" for the example "090XXXXXXXX". The owner doesn't
 * type the 0, because the field shows the country code in its place.
 */
const firstDigits = (example: string) => example.slice(0, -9).replaceAll('0', '');

export const signUpTexts = createTexts({
  // Answers to a question
  ENTER_INPUT: ['Ilagay ang sagot', 'Enter your answer'],
  ENTER_TEXT_INPUT: ['Isulat ang sagot', 'Write your answer'],
  ENTER_NUMERIC_INPUT: ['Ilagay ang bilang', 'Enter a number'],
  ENTER_OTHER_INPUT: ['Ano pa?', 'What else?'],
  ONLY_DIGITS: ['Numero lang ang ilagay.', 'Use digits only.'],

  // The questions that complete a store's profile
  SET_UP_STORE_title: ['Magkuwento tungkol sa tindahan mo', 'Tell us about your store'],
  SET_UP_STORE_subtitle: ['Puwede mong laktawan ang alinman dito.', 'You can skip any of these.'],
  ONLINE_LINK_TITLE: ['May online shop ka ba?', 'Do you have an online shop?'],
  ONLINE_LINK_SUBTITLE: [
    'Ilagay ang link, hal. facebook.com/aling.nena',
    'Enter its link, e.g. facebook.com/aling.nena',
  ],
  CHANNEL_LABEL: ['Paano mo nalaman ang app?', 'How did you hear of the app?'],
  SKIP_GAWIN_MAMAYA: ['Mamaya na', 'Do this later'],

  // Questions about other goods that the store sells
  OTHER_STORE_FORMAT_QUESTION: ['Ano pa ang itinitinda mo?', 'What else do you sell?'],
  SELECT_ALL_THE_APPLY: ['Piliin ang lahat ng tama.', 'Choose all that apply.'],
  GROCERY_ITEMS: ['Grocery', 'Groceries'],
  OIL_FLOUR_ASUKAL: ['Mantika, harina, asukal', 'Oil, flour, sugar'],
  BIGAS: ['Bigas', 'Rice'],
  FRESH_GULAY_PRUTAS_ITLOG: ['Sariwa: gulay, prutas, itlog', 'Fresh: vegetables, fruit, eggs'],
  FROZEN_GOODS: ['Frozen: ice cream, karne, isda', 'Frozen: ice cream, meat, seafood'],
  LPG: ['LPG', 'LPG'],
  GAMOT: ['Gamot', 'Medicine'],
  COOKED_FOOD: ['Lutong ulam', 'Cooked food'],
  IBA_T_IBANG_HOUSEHOLD_GOODS: ['Iba’t ibang gamit sa bahay', 'Household goods'],
  LOAD_BAYAD_PADALA: ['Load, bayad, padala', 'Load, bills, remittances'],

  // The kind of business
  WHAT_BUSINESS: ['Ano ang negosyo mo?', 'What’s your business?'],
  CHOOSE_YOUR_BUSINESS: ['Pumili ng isa. Puwede mo itong baguhin mamaya.', 'Choose one. You can change it later.'],
  STORE_FORMATS_FAILED: ['Hindi makuha ang mga uri ng negosyo.', 'The list of businesses couldn’t be loaded.'],
  INVALID_SIGN_UP_RECORD: ['Bumalik at ilagay ulit ang mga detalye mo.', 'Go back and enter your details again.'],
  RESTORE_INTERNET_CONNECTION: [
    'Wala kang internet. I-check ang koneksyon at subukan ulit.',
    "You're offline. Check your connection and try again.",
  ],
  STORE_DETAILS_SAVING_FAILED: ['Hindi na-save. Subukan ulit.', "That wasn't saved. Please try again."],
  FINDING_YOUR_STORE: ['Hinahanap ang lugar mo…', 'Finding your location…'],
  ERROR_IN_GETLOCATION_MAPS_SCREEN: ['Hindi nahanap ang lugar mo', 'We couldn’t find your location'],

  // A business that is not served yet
  COMING_SOON_EXCLAMATION: ['Malapit na!', 'Coming soon!'],
  PASENSYA_NA_HINDI_PA_AVAILABLE: [
    'Pasensya na, wala pa kami para sa negosyo mo. Sagutin ito para mauna ka kapag puwede na.',
    'Sorry, we don’t serve your kind of business yet. Answer these questions to be among the first when we do.',
  ],
  SAVING_FAILED: ['Hindi na-save ang sagot mo.', 'We couldn’t save your answers.'],
  SALAMAT_SA_PAG_SAGOT: ['Salamat sa pagsagot!', 'Thanks for your answers!'],
  ASAHAN_NA_MAUUNA_KAYO: ['Mauuna kang makaalam kapag puwede na.', 'You’ll be among the first to know.'],
  MANATILING_UPDATED_SA_ZENTARO: [followUs.ph, followUs.eng],

  // What a store sells
  PRODUCTS_SOLD: ['Mga paninda', 'Products sold'],

  // The waiting list for places without delivery
  WAIT_LIST_TITLE: ['Wala pa kami sa lugar mo', 'We’re not in your area yet'],
  WAIT_LIST_SUB_TITLE: [
    'Sumali sa waitlist. Sasabihan ka namin kapag nandiyan na kami.',
    'Join the waitlist. We’ll let you know as soon as we get there.',
  ],
  WHERE_DO_YOU_BUY: ['Saan ka namimili ngayon?', 'Where do you buy your stock now?'],
  PALENGKE: ['Palengke', 'Market'],
  GROCERY: ['Grocery o supermarket', 'Grocery or supermarket'],
  WHOLESALER: ['Wholesaler', 'Wholesaler'],
  BRAND_AGENTS: ['Mga ahente ng brand', 'Brand agents'],
  OTHER_STORES: ['Ibang tindahan', 'Other stores'],
  ONLINE_SHOPS: ['Online', 'Online shops'],
  KUNG_NAMIMILI_KA_SA_IBA_PANG: ['Kung namimili ka sa iba pang supplier', 'If you buy from another supplier'],
  SUPPLIER_NAME: ['Pangalan ng supplier', 'Supplier name'],
  JOIN_THE_WAITLIST: ['Sumali sa waitlist', 'Join the waitlist'],
  YOU_ARE_ON_THE_WAITLIST: ['Nasa waitlist ka na!', 'You’re on the waitlist!'],

  // The code that verifies the number
  PROVE_YOUR_NUMBER: ['Kunin ang OTP mo', 'Get your code'],
  WE_SEND_A_CODE_TO: [
    (number: string) => `Ipapadala namin ito sa ${number}. Paano?`,
    (number: string) => `We will send it to ${number}. Choose how.`,
  ],
  OTP_VERFIED_SUCCESSFULLY: ['Tama ang OTP', 'Code confirmed'],
  OPEN_MY_STORE: ['Buksan ang tindahan ko', 'Open my store'],
  YOUR_STORE_IS_READY: [
    'Handa na ang tindahan mo. Mag-log in para mabuksan ito.',
    'Your store is ready. Log in to open it.',
  ],

  // A pop-up that ends a sign-up
  FOLLOW_US_ON_FACEBOOK_CTA: ['I-follow kami sa Facebook', 'Follow us on Facebook'],
  HOTLINE: [(number: string) => `Tumawag sa ${number}`, (number: string) => `Call ${number}`],

  // A kind of business that isn't served yet
  UNSERVICEABLE_STORE_TYPE_SUB_TITLE: [
    'Wala pa kaming delivery para sa ganitong negosyo.',
    'We don’t deliver to this kind of business yet.',
  ],
  NON_SERVICEABLE_TITLE: ['Hindi ka pa makakagawa ng account', 'You can’t open an account yet'],
  NON_SERVICEABLE_SUBTITLE: ['Sasabihan ka namin kapag puwede na.', 'We’ll let you know as soon as you can.'],
  NON_SERVICEABLE_NOTE: [followUs.ph, followUs.eng],

  // The registration form
  CREATE_YOUR_ACCOUNT: ['Gumawa ng account', 'Create your account'],
  WELCOME_ILAGAY_ANG_IYONG_MGA_DETALYE: [
    'Welcome! Ilagay ang mga detalye mo at ng tindahan.',
    'Welcome! Tell us about you and your store.',
  ],
  mobileFormatErrorText: [
    (example: string) => `Ilagay ang 10 numero na nagsisimula sa ${firstDigits(example)}.`,
    (example: string) => `Enter the 10 digits that begin with ${firstDigits(example)}.`,
  ],
  MOBILE_NUMBER_PLACEHOLDER: ['917 123 4567', '917 123 4567'],
  OPTIONAL: ['Opsyonal', 'Optional'],
  FIRST_NAME_AT_LAST_NAME: ['Pangalan at apelyido', 'First and last name'],
  PANGALAN_NG_NEGOSYO_O_TINDAHAN: ['Pangalan ng negosyo o tindahan', 'Name of your business or store'],

  // The phone number already has an account
  SIGN_UP_FSAC_BTM_SHEET_HEADER: ['May account na ang number na ito', 'This number already has an account'],
  SIGN_UP_FSAC_BTM_SHEET_SUB_HEADER: ['Mag-log in para magpatuloy.', 'Log in to continue.'],
  SIGN_UP_FSAC_BTM_SHEET_BUTTON_LABEL: ['Mag-log in', 'Log in'],
  SIGN_UP_FDAC_BTM_SHEET_HEADER: [
    (app: string) => `May ${app} account na ang number na ito`,
    (app: string) => `This number has a ${app} account`,
  ],
  SIGN_UP_FDAC_BTM_SHEET_SUB_HEADER: [
    (app: string) => `Puwede mo ring gamitin dito ang ${app} account mo.`,
    (app: string) => `You can use your ${app} account here, too.`,
  ],
  SIGN_UP_FDAC_BTM_SHEET_BUTTON_LABEL: [
    (app: string) => `Mag-log in gamit ang ${app}`,
    (app: string) => `Log in with ${app}`,
  ],

  // Creating the store
  SETTING_UP_STORE: ['Ginagawa na ang tindahan mo…', 'Setting up your store…'],
  ENROLLING_STORE: ['Handa na ang tindahan mo!', 'Your store is ready!'],
  ERROR_ENROLL_STORE_NO_RESPONSE: [
    'Hindi pa nagawa ang tindahan mo. Subukan ulit.',
    'Your store isn’t set up yet. Please try again.',
  ],
  ERROR_ENROLL_STORE: ['Hindi pa nagawa ang tindahan mo.', 'Your store isn’t set up yet.'],

  // The introduction for a new store
  ZENTARO_EDUCATIONAL_SCREEN_1_TITLE: ['Ito ang magagawa mo sa app:', 'Here’s what you can do:'],
  ZENTARO_EDUCATIONAL_SCREEN_1_ITEM_1: [
    'Umorder ng paninda at ihahatid sa tindahan mo',
    'Order stock and get it delivered',
  ],
  ZENTARO_EDUCATIONAL_SCREEN_1_ITEM_3: ['Kumita sa bawat order', 'Earn rewards with every order'],
  ZENTARO_EDUCATIONAL_SCREEN_1_ITEM_4: ['Umorder ngayon, magbayad mamaya', 'Order now and pay later'],
});
