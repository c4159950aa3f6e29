import { LEDRA_REBRANDING, productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = LEDRA_REBRANDING;

export const supplierTexts = createTexts({
  // The result of a payment
  PAYMENT_SUCCESS: ['Bayad na!', 'Paid!'],
  PAID_TO: [
    (name: string) => `Natanggap na ng ${name} ang bayad mo.`,
    (name: string) => `Your payment has reached ${name}.`,
  ],
  PAID_BEFORE_TO: [
    (name: string) => `Natanggap na ng ${name} ang nauna mong bayad.`,
    (name: string) => `Your earlier payment has reached ${name}.`,
  ],
  AMOUNT_PAID: ['Binayaran', 'Amount'],
  PAID_WITH: ['Ibinayad', 'Paid with'],
  PAYMENT_REFERENCE_ID: ['Reference number:', 'Reference number:'],
  SEE_RECEIPT: ['Tingnan ang resibo', 'See the receipt'],
  VIEW_LEDRA_BILL: [`Tingnan ang ${Ledra} bill`, `See my ${Ledra} bill`],
  SEE_TOKARA_HISTORY: [`Tingnan ang ${productNames.BrivoWallet}`, `See my ${productNames.BrivoWallet}`],
  NEED_HELP: ['Kailangan mo ba ng tulong?', 'Need help?'],

  PAYMENT_PROCESSING: ['Pinoproseso pa ang bayad', 'Your payment is on its way'],
  YOUR_PAYMENT_ATTEMPT_TO: ['Ang bayad mo sa', 'Your payment to'],
  IS_BEING_PROCESSED: [
    'ay pinoproseso pa. Sasabihin namin kung natuloy ito, kaya huwag munang magbayad ulit.',
    "is being processed. We'll tell you how it ends, so don't pay again yet.",
  ],
  IS_STILL_PROCESSED: ['ay pinoproseso pa.', 'is still being processed.'],
  REDIRECTING_TO_HOME: ['Babalik sa home sa loob ng', 'Back to home in'],
  SECONDS: [(left: number) => `${left} segundo`, (left: number) => `${left} s`],

  // Paying by QR code
  SCAN_TO_PAY_CAPITAL: ['Magbayad sa supplier', 'Pay your suppliers'],
  BY_TAPPING_SCAN_QR_CODE: ['Kapag nag-scan ka, sumasang-ayon ka sa', 'By scanning, you agree to the'],
  SUPPLIERS_NOT_LOADED: ['Hindi makuha ang mga supplier.', "The suppliers couldn't be loaded."],
  EDUCATION_TITLE: ['Bayaran ang supplier sa tatlong hakbang', 'Pay your supplier in three steps'],
  EDUCATION_SCAN: ['I-scan ang QR code sa tindahan ng supplier.', "Scan the QR code in the supplier's store."],
  EDUCATION_AMOUNT: ['Ilagay kung magkano ang babayaran.', 'Enter how much you pay.'],
  EDUCATION_WAY: [
    `Piliin kung ${Ledra} o ${productNames.BrivoWallet} ang gagamitin.`,
    `Choose ${Ledra} or your ${productNames.BrivoWallet}.`,
  ],

  // The suppliers that take QR codes
  PAY_SUPPLIERS: ['Magbayad sa supplier', 'Pay suppliers'],
  GUIDE: ['Gabay', 'Guide'],
  PLACEHOLDER_SEARCH: ['Maghanap ng supplier', 'Search a supplier'],
  POPULAR_IN_PAY_SUPPLIER: ['Sikat', 'Popular'],
  SUPPLIERS_NEAR_YOU: ['Mga supplier na malapit sa iyo', 'Suppliers near you'],
  OTHER_SUPPLIERS: ['Iba pang supplier', 'Other suppliers'],
  ENTER_BILLING_DETAILS_TO_PAY: ['Ilagay ang billing details para magbayad', 'Enter billing details to pay'],
  SOME_SUPPLIERS_WILL_BE_BACK_SOON: ['Babalik din agad ang ibang supplier.', 'Some suppliers will be back soon.'],
  PAY_SUPPLIERS_AND_RIMBO: [
    'Babalik din agad ang pagbayad sa supplier at ang cash.',
    'Paying suppliers and cash will be back soon.',
  ],
  CANT_FIND_SUPPLIER: ['Wala ba ang supplier mo?', "Can't find your supplier?"],
  PAY_WITH_CASH: ['Bayaran sila gamit ang cash na ipapadala namin.', 'Pay them with cash that we send.'],
  GET_CASH_UPTO: ['Kumuha ng cash hanggang ', 'Get cash up to '],
  NO_AVAILABLE_SUPPLIERS_OR_DISTRIBUTORS: ['Walang nahanap na supplier', 'No suppliers found'],
  CHECK_BACK_SOON_TOVRANI: ['Nadadagdagan sila. Bumalik ka ulit.', "We're adding more. Please check back soon."],

  // Paying other suppliers with store credit
  OR_USE_LEDRA_AT_OTHER_SUPPLIERS: [`O gamitin ang ${Ledra} sa ibang supplier`, `Or use ${Ledra} at other suppliers`],
  USE_LEDRA_IN_STORE: [`Gamitin ang ${Ledra} sa tindahan nila`, `Use ${Ledra} in their store`],
  UNLOCK: ['Buksan', 'Unlock'],
  USE_CASH_LATER: ['Magagamit ang cash pagkabayad ng bill', 'Use cash once your bill is paid'],
  OR_GET_CASH_UP_TO: [
    (amount: string) => `o kumuha ng cash hanggang ${amount}`,
    (amount: string) => `or get cash up to ${amount}`,
  ],

  // Cash loans
  WHO_IS_PAID: ['Sino ang babayaran mo?', 'Who do you want to pay?'],
  SUPPLIER_NAME: ['Pangalan ng supplier', "The supplier's name"],
  PAY_BACK_ON: ['Kailan mo ibabalik?', 'When will you pay it back?'],
  CASH_LOAN_EDUCATION_TITLE: ['Bayaran ang ibang supplier gamit ang cash', 'Pay other suppliers with cash'],
  CASH_LOAN_EDUCATION_DESCRIPTION: [
    `Ipapadala namin sa GCash mo ang cash mula sa ${Ledra} mo.`,
    `We send cash from your ${Ledra} to your GCash.`,
  ],
});
