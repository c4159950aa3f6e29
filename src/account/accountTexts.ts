import { appStrings } from '@/core/appStrings';
import { createTexts } from '@/core/texts';

export const accountTexts = createTexts({
  AN_EMPLOYEE_IS_AT_MY_STORE: ['May empleyado sa tindahan ko', 'An employee is at my store'],
  CONFIRM_ZENTARO_EMPLOYEE: ['Tingnan kung totoong empleyado siya', 'Check if they really work for us'],

  I_WANT_TO_SEE_MY_TRANSACTIONS: ['Gusto kong makita ang transaksyon ko', 'I want to see my transactions'],
  VIEW_ORDER_TRANSACTIONS: ['Mga order', 'Orders'],
  VIEW_KALYO_TRANSACTIONS: ['Load, bills at iba pang serbisyo', 'Load, bills and other services'],
  VIEW_ALL_HISTORY: ['Lahat ng history', 'All history'],

  I_NEED_HELP_WITH_A_TRANSACTION: ['Kailangan ko ng tulong sa transaksyon', 'I need help with a transaction'],
  CANCEL_MY_ORDER: ['Kanselahin ang order ko', 'Cancel my order'],
  FOR_PENDING_ORDERS_ONLY: ['Para sa mga order na hindi pa naihahanda', 'For pending orders only'],
  REPORT_ISSUE_WITH_MY_ORDER: ['I-report ang problema sa order ko', 'Report an issue with my order'],
  SELECT_AN_ORDER_THEN_REPORT: ['Pumili ng order, saka mag-report', 'Select an order, then report it'],
  REPORT_ISSUE_WITH_MY_WALLET: [
    `I-report ang problema sa ${appStrings.TOKARA} ko`,
    `Report an issue with my ${appStrings.TOKARA}`,
  ],
  SELECT_A_TRANSACTION_THEN_REPORT: ['Pumili ng transaksyon, saka mag-report', 'Select a transaction, then report it'],
  REPORT_ISSUE_WITH_MY_LEDRA: [
    `I-report ang problema sa ${appStrings.LEDRA} ko`,
    `Report an issue with my ${appStrings.LEDRA}`,
  ],
  SELECT_A_BILL_THEN_REPORT: ['Pumili ng bill, saka mag-report', 'Select a bill, then report it'],
  REPORT_ISSUE_WITH_KALYO: ['I-report ang problema sa load o bills', 'Report an issue with load or bills'],
  REPORT_INAPPROPRIATE_BEHAVIOR: ['I-report ang hindi magandang asal', 'Report bad behavior'],
  REPORT_OTHER_ISSUE: ['Mag-report ng iba pa', 'Report something else'],

  I_WANT_TO_GROW_MY_STORE: ['Gusto kong palaguin ang tindahan ko', 'I want to grow my store'],
  UPGRADE_ACCOUNT: ['I-upgrade ang account ko', 'Upgrade my account'],
  MY_LOYALTY_STATUS: ['Loyalty status ko', 'My loyalty status'],
  RE_ORDER_MY_TOP_ITEMS: ['Umorder ulit ng mabenta ko', 'Order my top items again'],
  GET_THE_MOST_OUT_OF_LEDRA: [`Alamin ang ${appStrings.LEDRA}`, `Get the most out of ${appStrings.LEDRA}`],
  SEE_KALYO_DEALS: ['Magbenta ng load at bills', 'Sell load and bills'],
  GET_MY_QR_PH: ['Kunin ang QR Ph ko', 'Get my QR Ph'],
  STORE_REFERRAL: ['Mag-imbita ng ibang may tindahan', 'Invite another store owner'],
  MY_SUKI_CUSTOMERS: ['Mga suki ko', 'My customers'],
  MY_INSURANCE: ['Insurance ko', 'My insurance'],
  QUALIFIED_FOR_FREE_INSURANCE: ['Libre para sa iyo', 'Free for you'],
  MY_REWARDS: ['Mga reward ko', 'My rewards'],
  JOIN_OUR_FB_GROUP: ['I-follow kami sa Facebook', 'Follow us on Facebook'],
  MERCHANDISING_PROGRAM: ['Ayusin ang istante para mas mabenta', 'Shelves that sell more'],

  I_WANT_TO_UPDATE_MY_STORE_DETAILS: ['Gusto kong baguhin ang detalye ko', 'I want to update my store details'],
  VIEW_ACCOUNT_DETAILS: ['Account at security', 'Account and security'],
  REQUEST_FOR_ACCOUNT_DELETION: ['Burahin ang account ko', 'Delete my account'],
  ACCOUNT_DELETION_TITLE: ['Gusto mo bang ipabura ang account mo?', 'Do you want your account to be deleted?'],
  ACCOUNT_DELETION_SUCCESS: [
    (hotline: string) =>
      `Tumawag sa ${hotline} para ipabura ang account mo. Hangga’t hindi ka tumatawag, walang magbabago.`,
    (hotline: string) => `Call ${hotline} to have your account deleted. Nothing changes until you call.`,
  ],

  I_STILL_NEED_HELP: ['Kailangan ko pa ng tulong', 'I still need help'],
  CALL_OUR_HOTLINE: ['Tumawag sa hotline', 'Call our hotline'],
  CHAT_ON_MESSENGER: ['Makipag-chat', 'Chat with us'],
  GET_TIPS_FROM_OUR_FB_GROUP: ['Sumali sa Facebook group', 'Join our Facebook group'],
  TERMS_OF_SERVICE: ['Mga tuntunin', 'Terms of service'],
});
