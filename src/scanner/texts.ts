import { LEDRA_REBRANDING } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = LEDRA_REBRANDING;

export const BARCODE_SCANNER = createTexts({
  DEFAULT_LOADING_MESSAGE: ['Binubuksan ang camera…', 'Opening the camera…'],
  MARKER_TITLE: ['Itapat ang code sa loob ng kahon', 'Hold the code inside the box'],
  PERMISSION_TITLE: ['Hindi magamit ang camera', "The camera can't be used"],
  PERMISSION_MESSAGE: [
    'Payagan ang camera sa settings ng phone o browser mo para maka-scan.',
    'Allow it in the settings of your phone or browser to scan.',
  ],
});

/** Texts of the scanner, and of payments to suppliers by code. */
export const scannerTexts = createTexts({
  SCAN_QR_CODE: ['I-scan ang QR code', 'Scan QR code'],
  SCAN_TO_PAY: ['Bayaran ang supplier', 'Pay a supplier'],
  VERIFY_ZENTARO_PERSONNEL: ['I-verify ang taga-Storeline', 'Verify Storeline personnel'],
  VERIFY_LEDRA_BILL: [`I-verify ang ${Ledra} bill`, `Verify a ${Ledra} bill`],
  TOP_UP_KAY_SHIPPER_HYPHEN: ['Mag-top up sa rider', 'Top up with a rider'],
  ACTIVATE_QR_CODE: ['I-activate ang QR code', 'Activate your QR code'],
  ALLOW_IN_BROWSER: [
    'Payagan ang camera sa settings ng browser mo.',
    'Allow the camera in the settings of your browser.',
  ],
  CHECKING_CODE: ['Chine-check ang code…', 'Checking the code…'],

  // Below the camera
  HINDI_MA_SCAN_ANG_QR: ['Hindi ma-scan ang QR code?', "Can't scan the QR code?"],
  ENTER_SUPPLIER_CODE: ['Ilagay ang supplier code', 'Enter the supplier code'],
  SAAN_PWEDE_MAGBAYAD: ['Saan puwedeng magbayad?', 'Where can I pay?'],
  ANONG_PWEDENG_I_SCAN: ['Ano ang puwedeng i-scan?', 'What can I scan?'],
  SCAN_ANY: ['I-scan ang', 'Scan any'],
  CODE_OF_SUPPLIER: ['code ng supplier mo', 'code of your supplier'],
  AND_MORE: ['at iba pa', 'and more'],

  // Without a camera
  PLEASE_ENTER_A_SUPPLIER_CODE: ['I-type na lang ang supplier code.', 'Type the supplier code instead.'],
  ALLOW_CAMERA: ['Payagan ang camera', 'Allow the camera'],

  // Typed codes
  SUPPLIER_CODE: ['Supplier code', 'Supplier code'],
  ENTER_CODE: ['Ilagay ang code', 'Enter the code'],
  PLEASE_ENTER_A_VALID_SUPPLIER_CODE: [
    'Ilagay ang tamang supplier code. Nasa tindahan o resibo ito ng supplier.',
    "Enter a valid supplier code. It's in the supplier's store or on its receipt.",
  ],
  ENTER_PROMO_CODE_CAPITAL: ['Ilagay ang promo code', 'Enter a promo code'],
  REDEEM_PROMO: ['Gamitin ang promo', 'Redeem the promo'],
  ENTER_VALID_MIRABO_PROMO_CODE: [
    'Hindi tama ang promo code. Tingnan ulit ito.',
    "This promo code isn't right. Check it.",
  ],

  // Codes that aren't accepted
  INVALID_QR_TITLE: ['Hindi tinanggap ang code', 'This code was not accepted'],
  INVALID_CODE_MESSAGE: [
    'Tingnan kung tama at buo ang code, tapos subukan ulit.',
    'Check that it is the right one, then try again.',
  ],
  SWITCHED_OFF_TITLE: ['Hindi muna puwedeng magbayad sa supplier', "You can't pay suppliers right now"],
  SWITCHED_OFF_MESSAGE: ['Inaayos pa namin ito. Subukan ulit mamaya.', "We're working on it. Please try again later."],
  PROMO_EXPIRED_TITLE: ['Tapos na ang promo', 'This promo has ended'],
  PROMO_EXPIRED_MESSAGE: ['Hindi na magagamit ang code na ito.', 'Its code can no longer be used.'],
  PROMO_REDEEMED_TITLE: ['Nagamit na ang promo code', 'This promo code was used before'],
  PROMO_REDEEMED_MESSAGE: ['Isang beses lang puwedeng gamitin ang bawat code.', 'Each code can be used once.'],

  // What can be scanned
  PAY_SUPPLIER_TITLE: ['QR code ng supplier', "A supplier's QR code"],
  PAY_SUPPLIER_SUBTITLE: ['Bayaran ang supplier mo nang walang cash.', 'Pay your supplier without cash.'],
  SEE_SUPPLIERS: ['Tingnan ang mga supplier', 'See the suppliers'],
  AGENT_TITLE: ['QR code ng agent', "An agent's QR code"],
  AGENT_SUBTITLE: [
    'Alamin kung totoong taga-Storeline ang bumisita.',
    'Find out if your visitor really works for Storeline.',
  ],
  BILL_TITLE: [`QR code ng ${Ledra} bill`, `The QR code of a ${Ledra} bill`],
  BILL_SUBTITLE: ['Alamin kung totoo ang bill bago magbayad.', 'Find out if the bill is genuine before you pay.'],
  PROMO_TITLE: ['Mirabo promo code', 'Mirabo promo code'],
  PROMO_SUBTITLE: ['Gamitin ang promo ng suki mo.', "Redeem your customer's promo."],

  // How to scan
  HOW_TITLE: ['Itapat ang camera sa QR code', 'Point the camera at the QR code'],
  HOW_LABEL: [
    'Ipasok ang buong code sa loob ng kahon. Babasahin ito nang kusa.',
    'Keep all of it inside the box. It is read by itself.',
  ],
  PAY_TITLE: ['Magbayad sa supplier', 'Pay your supplier'],
  PAY_LABEL_1: ['I-scan ang QR code sa tindahan niya.', "Scan the QR code in the supplier's store."],
  PAY_LINK: ['Alamin kung paano', 'See how'],
  PAY_LABEL_2: ['ka makakabayad.', 'to pay.'],
  VERIFY_TITLE: ['Alamin kung totoo', "Know who's genuine"],
  VERIFY_LABEL: [
    `I-scan ang QR code ng agent o ng ${Ledra} bill bago ka magtiwala.`,
    `Scan the QR code of an agent or a ${Ledra} bill before you trust it.`,
  ],
  START_SCANNING: ['Mag-scan na', 'Start scanning'],

  // Paying suppliers by their codes
  PAY_SUPPLIERS_WITH: ['Bayaran ang mga supplier gamit ang', 'Pay suppliers with'],
  HANAPIN_ANG: ['Hanapin ang', 'Look for the'],
  ONBOARDING_CONTENT: [
    'QR code sa tindahan ng supplier mo at i-scan ito.',
    'QR code in the store of your supplier, and scan it.',
  ],
  CANT_USE_SCAN_TO_PAY: ['Hindi mo muna ito magagamit', "You can't use this right now"],
  YOU_ARE_BLOCKED_FROM_USING: ['Naka-hold ang', 'There is a hold on your'],
  ONBOARDING_BLOCKED_MESSAGE: ['. Bayaran muna ang bill mo.', '. Pay your bill first.'],
  BACK_TO: ['Bumalik sa', 'Back to'],
  DASHBOARD: ['dashboard', 'dashboard'],
  MAGBAYAD_NA_GAMIT_ANG_IYONG: ['Magbayad na gamit ang iyong', 'Pay with your'],
  SAAN_MAGAGAMIT_ANG_SCAN_TO_PAY: ['Saan ito magagamit?', 'Where can you use it?'],
  AVAILABLE_SA_MGA_SUMUSUNOD_NA_SUPPLIERS: ['Tumatanggap ang mga supplier na ito:', 'These suppliers accept it:'],

  // A payment that failed
  YOUR_PAYMENT_ATTEMPT_TO: ['Ang bayad mo sa', 'Your payment to'],
  WAS_UNSUCCESSFUL_PLEASE_TRY_AGAIN: [
    'ay hindi natuloy. Hindi nabawasan ang pera mo. Subukan ulit.',
    "didn't go through. You keep your money. Please try again.",
  ],
  TRANSFER_FAILED: ['Hindi naipadala ang pera', 'The money was not sent'],
  CASH_TRANSFER_FAILED_DESCRIPTION: ['Hindi namin naipadala ang pera sa', "We couldn't send the money to"],
  SUBUKAN_MULI_O_I_CHECK: ['Subukan ulit, o i-check ang number.', 'Try again, or check the number.'],
  BUMALIK_SA_PAY_SUPPLIERS: ['Bumalik sa mga supplier', 'Back to suppliers'],

  // A cash loan
  CASH_LOAN_INSTRUCTION1: ['Ihanda ang GCash mo.', 'Have your GCash ready.'],
  GCASH_SAME_AS_ZENTARO: ['Dapat pareho ang number nito sa app.', 'It needs the number that you use here.'],
  CASH_LOAN_INSTRUCTION2: ['Piliin kung magkano ang kailangan mo.', 'Choose how much you need.'],
  CASH_LOAN_INSTRUCTION3: [
    'Matatanggap mo ang cash, at puwede mo nang bayaran ang supplier.',
    'You get the cash, and can pay your supplier.',
  ],
});
