export const walletTestIds = {
  TOKARA_HISTORY: { TRANSACTION: 'transaction-', DATE: 'date-' },
} as const;

/** Of the pay tab: a section, then a part of it. */
export const payLandingTestIds = {
  PAY_LANDING_SCREEN: 'pay-landing',
  WALLET_BAR_CONTAINER: 'wallet-bar-container',
  BRIVO_WALLET: 'brivo-wallet-card',
  LEDRA_WALLET: 'ledra-wallet-card',
  PAY_AT_SUPPLIERS: 'pay-at-suppliers',
  PAY_IN_APP: 'pay-in-app',
  OTHER_WALLET_SERVICES: 'other-wallet-services',
  OTHER_SERVICES: 'other-services',
  RECENT_WALLET_TRANSACTIONS: 'recent-wallet-transactions',

  SCROLL_VIEW: '-scroll-view',
  ICON: '-icon',
  IMAGE: '-image',
  CONTAINER: '-container',
  LIST_CONTAINER: '-list-container',
  LIST_ITEM: '-list-item',
  TITLE: '-title',
  DESCRIPTION: '-description',
  AMOUNT: '-amount',
  LIMIT: '-limit',
  BUTTON: '-btn-',
  BILLS: '-bills',
  REFRESH_OPTION: '-refresh-option',
} as const;
