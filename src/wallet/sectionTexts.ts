import { productNames } from '@/core/productNames';
import { createTexts } from '@/core/texts';

const { Ledra, Tokara } = productNames;

/** Texts for the sections of the pay tab. The screens of the wallet and store credit show these sections, too. */
export const sectionTexts = createTexts({
  PAY: ['Bayad', 'Pay'],
  HISTORY: ['History', 'History'],
  QRPH: ['QR Ph', 'QR Ph'],
  MY_QRPH: ['QR Ph ko', 'My QR Ph'],
  REQUEST_QRPH: ['Kumuha ng QR Ph', 'Request QR Ph'],
  TAP_CARD_TO_REFRESH: ['Pindutin para i-update', 'Tap to update your balance'],

  PAY_IN_APP: ['Magbayad sa app', 'Pay in app'],
  ORDER: ['Umorder', 'Order'],
  BILLS_PAY: ['Bills', 'Pay bills'],
  GAMING_AND_SUBSCRIPTION_PINS: ['Gaming pins', 'Gaming pins'],

  INCREASE_INVESTMENT: ['Palakihin ang puhunan mo', 'Grow your capital'],
  TOP_UP_WALLET: [`Mag-top up ng ${Tokara}`, `Top Up ${Tokara}`],
  TOP_UP_TO_PAY_BILL: ['Top up para sa bill', 'Top Up to Pay Bill'],
  LINK_BANK_ACCOUNTS: ['Mag-link ng bangko', 'Link Bank Accounts'],
  REQUEST_LIMIT_INCREASE: ['Dagdag na limit', 'Request Limit Increase'],
  LEARN_ABOUT_LEDRA: [`Alamin ang ${Ledra}`, `Learn about ${Ledra}`],
  LEARN_ABOUT_WALLET: [`Alamin ang ${Tokara}`, `Learn about ${Tokara}`],

  OTHER_SERVICES_HEADER: ['Para sa tindahan mo', 'For your store'],
  CASH_MANAGER: ['Cash Manager', 'Cash Manager'],
  CASH_MANAGER_DESCRIPTION: ['Alamin kung magkano ang kita mo.', 'Know what you earn.'],
  SUKI_UTANG: ['Zoda Lista', 'Zoda Lista'],
  SUKI_UTANG_DESCRIPTION: ['Ilista ang utang ng mga suki.', 'List what your customers owe.'],
  VALURO_DESCRIPTION: ['Magbahagi ng presyo, kumita ng premyo.', 'Share prices and earn rewards.'],

  PAY_AT_SUPPLIERS: ['Magbayad sa supplier', 'Pay at suppliers'],
  SUPERMARKETS_AT_WHOLESALERS_AVAILABLE: [
    'Bayaran ang mga supermarket at wholesaler',
    'Pay supermarkets and wholesalers',
  ],
  UNLOCK: ['Buksan', 'Unlock'],

  RECENT_WALLET_TRANSACTIONS: ['Mga huling transaksyon', 'Recent transactions'],
  VIEW_ALL_WALLET_TRANSACTIONS: ['Tingnan ang lahat ng transaksyon', 'See all transactions'],
  NO_TRANSACTIONS: ['Wala ka pang transaksyon.', 'You have no transactions yet.'],
});
