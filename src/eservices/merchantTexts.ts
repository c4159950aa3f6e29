import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra } = productNames;

/** Texts with the names of the services and the results of their payments. */
export const merchantTexts = createTexts({
  TELCO_SERVICE_SUMMARY: ['Magbenta ng load', 'Sell load'],
  TELCO_HEADING: ['Anong load ang kailangan?', 'Which load is it?'],
  TELCO_SUB_HEADING: ['Pumili ng network', 'Choose the network'],
  GAMING_SERVICE_SUMMARY: ['Magbenta ng gaming pins', 'Sell gaming pins'],
  GAMING_HEADING: ['Para sa anong laro?', 'For which game?'],
  GAMING_SUB_HEADING: ['Pumili ng laro o serbisyo', 'Choose a game or service'],
  BILLERS_SERVICE_SUMMARY: ['Tumanggap ng bayad sa bills', 'Take payments for bills'],
  BILLERS_HEADING: ['Anong bill ang babayaran?', 'Which bill is it?'],
  BILLERS_SUB_HEADING: ['Pumili ng biller', 'Choose the biller'],
  WALLETS_SERVICE_SUMMARY: ['Mag-cash in sa e-wallet', 'Fill e-wallets for cash'],
  WALLETS_HEADING: ['Saan ipapasok ang pera?', 'Which e-wallet is it?'],
  WALLETS_SUB_HEADING: ['Pumili ng e-wallet', 'Choose the e-wallet'],
  MERCHANTS_SERVICE_SUMMARY: ['Mamili online', 'Shop online'],
  MERCHANTS_HEADER: ['Saan ka mamimili?', 'Where do you want to shop?'],
  MERCHANTS_SUBHEADER: ['Pumili ng online shop', 'Choose an online shop'],
  MERCHANTS_MERCHANT_SELECTION_BUTTON: ['Tingnan ang ibang serbisyo', 'See other services'],
  MERCHANTS_MERCHANT_SELECTION_SUBTEXT: ['Mag-order muna para magamit ito.', 'Place an order first to use this.'],
  BRIVO_KALYO_PLUS_DISABLED_SUB_TEXT: ['Hindi pa bukas ito para sa tindahan mo.', "This isn't open to your store yet."],
  DIGITAL_SERVICE_SUMMARY: ['Magbenta ng WiFi vouchers', 'Sell WiFi vouchers'],
  DIGITAL_HEADING: ['Anong WiFi ang kailangan?', 'Which WiFi is it?'],
  DIGITAL_SUB_HEADING: ['Pumili ng provider', 'Choose the provider'],
  FINNACE_SERVICE_SUMMARY: ['Magpadala at tumanggap ng pera', 'Send and receive money'],
  SEND_MONEY: ['Magpadala ng pera', 'Send money'],
  SEND_MONEY_DESC: ['May cash sila, ipapadala mo.', 'They give you cash, you send it.'],
  SEND_MONEY_PATNER_DESC: ['Magpadala gamit ang', 'Send it through'],
  RECEIVE_MONEY_DESC: ['May code sila, magbibigay ka ng cash.', 'They show a code, you give cash.'],
  RECEIVE_MONEY_PATNER_DESC: ['Padala mula sa', 'Sent through'],
  NOT_ENOUGH_BALANCE: ['Kulang ang balanse mo.', "Your balance isn't enough."],
  FINNACE_PROCESSING_MESSAGE_1: ['Mga fee:', 'Fees:'],
  FINNACE_PROCESSING_MESSAGE_2: ['Kabuuan:', 'Total:'],
  FETCHING_PROCESSING_FEE_PLEASE_WAIT: ['Kinukuha ang processing fee…', 'Getting the processing fee…'],
  YOUR_RIMBO_SENT: ['Naipadala na ang bayad mo', 'Your payment has been sent'],
  CASH_TRANSFER_SUCCESS_DESCRIPTION: ['Natanggap na ito ng supplier.', 'The supplier has received it.'],
  PROCESSING_YOUR_RIMBO: ['Pinoproseso ang bayad mo', 'Your payment is being processed'],
  CHECK_LEDRA_HISTORY_IN_ACTIVITIES: [
    `Makikita mo ang resulta sa history ng ${Ledra}.`,
    `You will find how it ends in your ${Ledra} history.`,
  ],
  VANTIRO_EXPRESS_SERVICE_SUMMARY: ['Magpadala at tumanggap ng package', 'Send and receive packages'],
  CASH_OUT_NI_SUKI: ['Cash-out ni Suki', 'Cash-out for customers'],
  SUKI_CASHOUT_SUMMARY: ['Magbigay ng cash kapalit ng e-money', 'Give cash for e-money'],
  SELECT_VOUCHER: ['Pumili ng voucher', 'Choose a voucher'],

  // A service that isn't open to the store
  NOT_ACTIVATED: ['Buksan ang serbisyong ito', 'Open this service'],
  IF_NO_ORDERS_1: ['Mag-order muna para magamit ang', 'Place an order first to use'],
  IF_NO_ORDERS_2: ['sa tindahan mo.', 'in your store.'],
  IF_PLACED_ORDER: [
    'Magagamit mo ito kapag na-deliver na ang order mo.',
    'You can use this once your order is delivered.',
  ],

  // Status screens
  TRANSACTION_PROCESSED: ['Tapos na ang bayad', 'The payment is made'],
  BILLS_TRANSACTION_PROCESSING: ['Pinoproseso ang bayad', 'The payment is being processed'],
  I_CHECK_ANG: ['I-check ang', 'Check the'],
  BILLS_PROCESSING_DESCRIPTION: ['history para sa resulta.', 'history to see how it ends.'],
  BILLS_PROCESSING_DESCRIPTION_TITLE: ['Huwag munang magbayad ulit', "Don't pay again yet"],
  PROCESSING_RISK_AUTH_DESCRIPTION: [
    'history kapag nakumpirma na ang bayad.',
    'history once the payment is confirmed.',
  ],
  BILLS_SUCCESS_DESCRIPTION: ['Nabayaran na ang', 'You have paid'],
  BILLS_ERROR_DESCRIPTION: ['Walang nabawas sa iyo. Subukan ulit.', 'Nothing was taken from you. Please try again.'],
  REBATES_TO_BE_EARNED: ['Rebate na makukuha', 'Rebate to be earned'],
  REBATES_EARNED: ['Nakuhang rebate', 'Rebate earned'],
  TELCO_ERROR_TITLE: ['Hindi natuloy ang load', "The load didn't go through"],
  WALLETS_ERROR_TITLE: ['Hindi natuloy ang cash-in', "The cash-in didn't go through"],
  NOT_PROCESSED_TITLE: ['Hindi naproseso ang bayad', "The payment wasn't processed"],
  NOT_PROCESSED_DESCRIPTION: ['Walang nabawas sa iyo.', 'Nothing was taken from you.'],
  SUKI_CUSTOMER_HEADER: ['Mga suki', 'Your customers'],
});
