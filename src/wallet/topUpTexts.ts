import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

/** Texts for all ways to top up. The amounts already have their currency sign. */
export const topUpTexts = createTexts({
  RANGE: [
    (min: string, max: string) => `Mula ${min} hanggang ${max}`,
    (min: string, max: string) => `From ${min} to ${max}`,
  ],
  NO_FEE_FROM: [
    (least: string) => `Walang service fee sa top-up na ${least} pataas`,
    (least: string) => `No service fee for top-ups of ${least} and above`,
  ],
  NO_FEE_UP_TO: [
    (most: string) => `Walang service fee sa top-up na ${most} pababa`,
    (most: string) => `No service fee for top-ups of ${most} and below`,
  ],
  NO_FEE_ABOVE: [
    (amount: string) => `Walang service fee sa top-up na higit sa ${amount}`,
    (amount: string) => `No service fee for top-ups above ${amount}`,
  ],
  NO_FEE_BELOW: [
    (amount: string) => `Walang service fee sa top-up na wala pang ${amount}`,
    (amount: string) => `No service fee for top-ups below ${amount}`,
  ],
  MINIMUM: [(min: string) => `Minimum ${min}`, (min: string) => `Minimum ${min}`],
  MAXIMUM: [(max: string) => `Maximum ${max}`, (max: string) => `Maximum ${max}`],

  TOP_UP_SUCCESSFUL: ['Nakapag-top up ka na!', 'Top-up successful!'],
  ANG_BAGONG_TOKARA_BALANCE: ['Ang bago mong balanse:', 'Your new balance:'],
  TOP_UP_PENDING: ['Hinihintay ang bayad', 'Top-up pending'],
  GET_NOTIFICATION_WHEN_PAYMENT_TRANSFERRED: [
    'Sasabihan ka namin kapag pumasok na ang bayad mo.',
    "We'll tell you once your payment has arrived.",
  ],
  TOP_UP_PROCESSING: ['Pinoproseso ang top-up', 'Top-up being processed'],
  GET_NOTIFICATION_WHEN_PAYMENT_HAS_BEEN_TRANSFERRED: [
    'Sasabihan ka namin kapag pumasok na ito. Huwag munang magbayad ulit.',
    "We'll tell you once it has arrived. Please don't pay again yet.",
  ],

  TOKARA_TOP_UP_PENDING: ['Hinihintay ang rider', 'Waiting for the rider'],
  GIVE_CASH_AGENT_TO_TOP_UP_TOKARA: ['Iabot ang cash sa rider.', 'Hand the cash to the rider.'],
  TOP_UP_REQUEST_PLACED: ['Na-request na ang top-up', 'Top-up request placed'],
  TOP_UP_REQUEST_UPDATED: ['Nabago na ang top-up', 'Top-up request updated'],
  GIVE_CASH_TO_AGENT_TO_TOP_UP: [
    'Iabot ang cash sa rider pagdating niya.',
    'Hand the cash to the rider when they come.',
  ],
  TOP_UP_REQUEST_FAILED: ['Hindi na-request ang top-\u2060up', 'Top-up request failed'],
  YOUR_TOP_UP_REQUEST_WAS_UNSUCCESSFUL: [
    'Hindi natuloy ang request mo. Subukan ulit.',
    "Your request didn't go through. Please try again.",
  ],
  TOP_UP_CANNOT_BE_CHANGED_WITHIN_APP: ['Hindi na ito mababago sa app', "This can't be changed in the app any more"],
  TELL_SHIPPER_IF_WANT_TO_CHANGE_REQUEST: [
    'Sabihin sa rider kung gusto mong baguhin ang halaga.',
    'Tell the rider if you want to change the amount.',
  ],
  TOP_UP_REQUEST_CANCELLED: ['Kanselado na ang top-up', 'Top-up request cancelled'],
  REQUEST_HAS_BEEN_CANCELLED: [
    (amount: string, date: string) => `Kinansela ang top-up mo na ${amount} para sa ${date}.`,
    (amount: string, date: string) => `Your top-up request of ${amount} for ${date} has been cancelled.`,
  ],
  NOT_POSSIBLE_TO_CANCEL_REQUEST_WITHIN_APP: [
    'Hindi na ito makakansela sa app',
    "This can't be cancelled in the app any more",
  ],
  TELL_SHIPPER_WHEN_WANT_TO_CANCEL_REQUEST: [
    'Sabihin sa rider na ayaw mo nang mag-top up.',
    'Tell the rider that you no longer want to top up.',
  ],

  // The page where the owner pays
  ENTER_OTP: [
    (bank: string) => `Ilagay ang code ng ${bank || 'bangko'}`,
    (bank: string) => `Enter your ${bank || 'bank'}'s code`,
  ],
  CLOSING_PAGE: ['Tinitingnan kung nabayaran…', 'Checking whether it was paid…'],
  BILL_LEFT_AT_BANK: [
    'Hindi pa kumpirmado ang bayad. Buksan ulit ang bill para ituloy sa bangko mo.',
    'Your payment isn’t confirmed yet. Open the bill again to go on at your bank.',
  ],
  APP_MISSING: [
    'Wala ang app na ito sa phone mo. Magpatuloy sa page.',
    "That app isn't on your phone. You can go on here.",
  ],
  PROCESSING_TRANSACTION: ['Pinoproseso ang top-up mo', 'Your top-up is being processed'],
  PLEASE_DO_NOT_LEAVE_OR_CLOSE_THIS_PAGE: ['Huwag munang isara ang page na ito.', 'Please stay on this page.'],
  BACK_TO_TOKARA_WALLET: ['Bumalik sa wallet', 'Back to wallet'],
  VIEW_TRANSACTION_HISTORY: ['Tingnan ang mga transaksyon', 'View transactions'],
  PAGE_NOT_LOADED: [
    'Hindi mabuksan ang page. Tingnan ang internet mo.',
    "The page couldn't be opened. Check your internet.",
  ],

  // The amount
  WAYS_MISSING: ['Hindi makuha ang ibang paraan.', 'Some ways couldn’t be loaded.'],
  MAGKANO_ANG_GUSTO_I_TOP_UP: ['Magkano ang ito-top up mo?', 'How much will you top up?'],
  CURRENT_TOKARA_BALANCE: [(amount: string) => `Balance mo: ${amount}`, (amount: string) => `Your balance: ${amount}`],
  TOP_UP_WITH: [(way: string) => `Mag-top up gamit ang ${way}`, (way: string) => `Top up with ${way}`],
  YOU_WILL_BE_DIRECTED_TO: [
    (bank: string) => `Dadalhin ka sa ligtas na login page ng ${bank}.`,
    (bank: string) => `You will be taken to the secure login page of ${bank}.`,
  ],
  FREE: ['Libre', 'Free'],
  CONFIRM_DETAILS: ['Tama ba ito?', 'Is this right?'],
  CONFIRM_TOP_UP: ['Ituloy ang top-up', 'Confirm top up'],
  EDIT_AMOUNT: ['Baguhin ang halaga', 'Edit amount'],
  ACCOUNT: ['account', 'account'],
  NOT_SURE: [
    'Hindi namin alam kung dumating ang request mo. Wala pang nabayaran: subukan ulit.',
    "We can't tell whether your request arrived. Nothing is paid yet: please try again.",
  ],
  USE_QRPH_GCASH_TOP_UP_HEADING: ['Mas mura sa QR Ph', 'QR Ph costs less'],
  USE_QRPH_GCASH_TOP_UP_SUBHEADING: [
    'Bayaran ang sarili mong QR Ph code mula sa GCash. Walang service fee.',
    'Pay your own QR Ph code from GCash. There is no service fee.',
  ],
  CONTINUE_WITH_GCASH: ['Ituloy sa GCash', 'Continue with GCash'],
  TOP_UP_VIA_QRPH: ['Gamitin ang QR Ph', 'Use QR Ph'],

  // A rider who collects cash
  NO_CONVENIENCE_FEE_FOR_TOP_UPS: [
    (least: string) => `Walang convenience fee sa top-up na ${least} pataas`,
    (least: string) => `No convenience fee for top-ups of ${least} and above`,
  ],
  INVALID_DETAILS_IN_QR_CODE: [
    'Kulang ang code na ito. Ipa-scan ulit sa rider.',
    "This code isn't complete. Ask the rider for it again.",
  ],
  SCAN_ANG_QR_CODE_NG_SHIPPER: ['I-scan ang QR code ng rider', "Scan the rider's QR code"],
  SUBMIT_REQUEST: ['I-request', 'Request'],
  CASH_FROM_RIDER: ['Cash sa rider', 'Cash to the rider'],
  CHOOSE_DAY: ['Pumili ng araw', 'Choose a day'],
  DAY_IS_OVER: [
    'Wala nang rider sa araw na iyon. Pumili ng iba.',
    'No rider can come on that day any more. Choose another one.',
  ],
  REQUEST_IS_OVER: ['Nakansela o tapos na ang request na ito.', 'This request is cancelled or completed already.'],
  RIDER_IS_HERE: ['Nandito na ang rider', 'The rider is here'],
  HOW_IT_GOES: ['Paano ito gagawin', 'How it goes'],
  IF_RIDER_IS_HERE: ['Kapag nandito na ang rider', 'When the rider is here'],
  PUMILI_NG_TOP_UP_DATE: ['Kailan pupunta ang rider?', 'When should the rider come?'],
  BUKAS: ['Bukas, ', 'Tomorrow, '],
  CHANGE_AMOUNT: ['Baguhin ang halaga', 'Change the amount'],
  CANCEL_REQUEST: ['Kanselahin', 'Cancel the request'],
  YES_CANCEL: ['Oo, kanselahin', 'Yes, cancel it'],
  KEEP_IT: ['Huwag', 'Keep it'],
  OTHER_WAYS: ['Iba pang paraan', 'Other ways'],
  NOT_SURE_RIDER: [
    'Hindi namin alam kung dumating ang request mo. Subukan ulit: isang beses lang darating ang rider.',
    "We can't tell whether your request arrived. Try again: the rider will come only once.",
  ],

  // Rows of a summary
  TOP_UP_AMOUNT: ['Halaga ng top-up', 'Top-up Amount'],
  SERVICE_FEE: ['Service fee', 'Service fee'],
  TOP_UP_DATE: ['Petsa ng top-up', 'Top-up Date'],
  COLLECTION_DATE: ['Petsa ng pagkuha', 'Collection date'],
  STATUS: ['Status', 'Status'],
  CONVENIENCE_FEE: ['Convenience fee', 'Convenience Fee'],
  CASH: ['Cash', 'Cash'],

  // Ways to top up
  FILL_ONCE: ['Isang punuan, bayad lahat', 'Fill your wallet once, pay for everything'],
  WHAT_FOR: ['Paninda, load at bills', 'Stock, load and bills'],
  ALL_DAY: ['24 oras', '24 hours'],
  MY_BANKS: ['Mga bangko ko', 'My banks'],
  LINKING_EXPIRED: ['Nag-expire na ang link', 'The link has expired'],
  RELINK: ['I-link ulit', 'Re-link'],
  ACCOUNT_LINKING: [
    (bank: string) => `Nili-link pa ang ${bank} account mo`,
    (bank: string) => `Your ${bank} account is being linked`,
  ],
  RELINK_YOUR: [(bank: string) => `I-link ulit ang ${bank}?`, (bank: string) => `Link your ${bank} account again?`],
  BANK_ACCOUNT_MODAL_MSG: [
    'Lumipas na ang pahintulot mo sa bangko. Ibigay ulit ito para makapag-top up.',
    'Your permission at the bank has run out. Give it again to top up from this account.',
  ],
  LINKED_BANKS: ['Mga naka-link na account', 'Linked accounts'],
  LINKED_BANKS_CONTENT: ['Mag-top up mula sa mga ito anumang oras.', 'Top up from these at any time.'],
  UNLINK: ['Alisin', 'Unlink'],
  NO_ADDITIONAL_FEES: ['Walang dagdag na fee', 'No extra fees'],
  BANKS_NOT_LOADED: [
    'Hindi makuha ang detalye ng bangko. Subukan ulit.',
    "The bank's details couldn't be loaded. Please try again.",
  ],
  RIGHT_AWAY: ['Pumapasok agad', 'Right away'],
  LINK_A_BANK_ACCOUNT: ['Mag-link ng bank account', 'Link a bank account'],
  CASH_SUBHEADING: ['Kasabay ng susunod mong delivery', 'With your next delivery'],
  INSTANT_TOP_UP_MAARING_WITH_FEES: ['Pumapasok agad, maaaring may fee', 'Right away, there may be a fee'],
  EWALLET: ['E-wallet', 'E-wallet'],
  BANK: ['Bangko', 'Bank'],
  BANK_SUBHEADING: ['Mula sa account mo', 'From your account'],
  QRPH_SUBHEADING: ['Mula sa kahit anong e-wallet o bangko', 'From any e-wallet or bank'],
  GCASH_SUBHEADING: [`Diretso sa ${productNames.BrivoWallet} mo`, `Straight into your ${productNames.BrivoWallet}`],
});
