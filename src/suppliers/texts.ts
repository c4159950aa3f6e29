import { LEDRA_REBRANDING, productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = LEDRA_REBRANDING;

export const supplierTexts = createTexts({
  // How a payment ended
  PAYMENT_SUCCESS: ['Bayad na!', 'Paid!'],
  PAID_TO: [(name: string) => `Natanggap na ng ${name} ang bayad mo.`, (name: string) => `${name} has your payment.`],
  YOUR_SUPPLIER: ['supplier', 'your supplier'],
  AMOUNT_PAID: ['Binayaran', 'Amount'],
  PAID_WITH: ['Ibinayad', 'Paid with'],
  PAYMENT_REFERENCE_ID: ['Reference number:', 'Reference number:'],
  SEE_RECEIPT: ['Tingnan ang resibo', 'See the receipt'],
  VIEW_LEDRA_BILL: [`Tingnan ang ${Ledra} bill`, `See my ${Ledra} bill`],
  SEE_TOKARA_HISTORY: [`Tingnan ang ${productNames.BrivoWallet}`, `See my ${productNames.BrivoWallet}`],
  BACK_TO_HOME: ['Bumalik sa home', 'Back to home'],
  NEED_HELP: ['Kailangan mo ba ng tulong?', 'Need help?'],

  PAYMENT_PROCESSING: ['Pinoproseso pa ang bayad', 'Your payment is on its way'],
  YOUR_PAYMENT_ATTEMPT_TO: ['Ang bayad mo sa', 'Your payment to'],
  IS_BEING_PROCESSED: [
    'ay pinoproseso pa. Sasabihin namin kung natuloy ito, kaya huwag munang magbayad ulit.',
    "is being processed. We'll tell you how it ends, so don't pay again yet.",
  ],
  REDIRECTING_TO_HOME: ['Babalik sa home sa loob ng', 'Back to home in'],
  SECONDS: [(left: number) => `${left} segundo`, (left: number) => `${left} s`],

  // Paying by codes
  SCAN_TO_PAY_CAPITAL: ['Magbayad sa supplier', 'Pay your suppliers'],
  BY_TAPPING_SCAN_QR_CODE: ['Kapag nag-scan ka, sumasang-ayon ka sa', 'By scanning, you agree to the'],
  TERMS_AND_CONDITIONS: ['Terms and Conditions', 'Terms and Conditions'],
  SUPPLIERS_NOT_LOADED: ['Hindi na-load ang mga supplier.', "The suppliers couldn't be loaded."],
  EDUCATION_TITLE: ['Bayaran ang supplier sa tatlong hakbang', 'Pay your supplier in three steps'],
  EDUCATION_SCAN: ['I-scan ang QR code sa tindahan ng supplier.', "Scan the QR code in the supplier's store."],
  EDUCATION_AMOUNT: ['Ilagay kung magkano ang babayaran.', 'Enter how much you pay.'],
  EDUCATION_WAY: [
    `Piliin kung ${Ledra} o ${productNames.BrivoWallet} ang gagamitin.`,
    `Choose ${Ledra} or your ${productNames.BrivoWallet}.`,
  ],

  // Cash loans
  CASH_LOAN_EDUCATION_TITLE: ['Bayaran ang ibang supplier gamit ang cash', 'Pay other suppliers with cash'],
  CASH_LOAN_EDUCATION_DESCRIPTION: [
    `Ipapadala namin sa GCash mo ang cash mula sa ${Ledra} mo.`,
    `We send cash from your ${Ledra} to your GCash.`,
  ],
});
