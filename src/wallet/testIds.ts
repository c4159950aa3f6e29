export const walletTestIds = {
  HOME: {
    TOPUP_OPTION: 'wallet-{title}-submenu',
    WALLET_DASHBOARD: 'wallet-dashboard',
    WALLET_TOPUP_METHODS: 'wallet-topup-methods',
  },
  SHIPPER_TOPUP: {
    PREFIX: 'shipper-',
    REQUEST_BUTTON: 'topup-requestbutton',
    ADHOC_BUTTON: 'topup-adhocbutton',
    BOTTOMSHEET: {
      CLOSE_BUTTON: 'bottomsheet-closebutton',
      TYPEA_TEXT: 'bottomsheet-typeAText',
      TYPEA_DATE: 'bottomsheet-typeADate',
      TYPEB_TEXT: 'bottomsheet-typeBText',
      TYPEB_DATE: 'bottomsheet-typeBDate',
      CONFIRM_BUTTON: 'bottomsheet-confirmbutton',
    },
    TYPEA: 'typea',
    TYPEB: 'typeb',
    SHOW_RECENT_TOPUP_MODAL: 'show-recent-topup-modal',
    SHOW_CANCEL_TOPUP_MODAL: 'show-cancel-topup-modal',
  },
  /** The last parts of test ids on screens with an amount. The screen's own id comes first, as in "topup-text". */
  INPUT: {
    TEXT: '-text',
    INPUTFIELD: '-inputfield',
    CONVENIENCE_FEE: '-conveniencefee',
    SERVICE_FEE: '-servicefee',
    TOTAL_AMOUNT: '-totalamount',
  },
  BUTTONS: {
    SUBMIT_BUTTON: '-submitbutton',
    CONFIRM_BUTTON: '-confirmbutton',
    XENDIT_LINK_BANK: 'xendit-link-bank',
    XENDIT_LINKED_BANK_SUCCESS: 'xendit-linkedbank-confirmation',
    BACK_TO_WALLET: '-backtowallet',
    VIEW_TRANSACTIONS: '-viewtransactions',
  },
  /**
   * The last parts of test ids on result screens. The screen's own id comes first. A row of the summary uses its own
   * `key` to find its id here.
   */
  STATUS_SCREEN: {
    SUCCESS: 'success',
    FAILED: 'failed',
    HEADER: '-header',
    TOP_UP_DATE: '-date',
    PAYMENT_METHOD_CAPITAL: '-paymentmethod',
    REFERENCE_NUMBER: '-refnumber',
    TOP_UP_AMOUNT: '-topupamount',
    CONVENIENCE_FEE: '-conveniencefee',
    TOTAL_AMOUNT_DUE: '-totalamount',
    TOTAL_PAYMENT_SMALL: '-total',
  },
  /** The screens replace "{name}" with the name of a bank. */
  BANK_TOPUP: {
    RELINK_BANK: 'wallet-relink-bank',
    ACTIVE_LINKED_BANK: 'wallet-active-bank',
    ONLINE_BANK: 'wallet-online-{name}-bank',
    UPTO_24_HRS: 'wallet-24hrs-{name}',
    UNLINK_BANK: 'wallet-unlink-bank',
    UNLINK_BUTTON: 'wallet-unlink-link',
    UNLINK_SHEET: 'wallet-unlink',
    XENDIT_BANK: 'xendit-bank',
    XENDIT_CONFIRM_PAYMENT: 'xendit-confirmpayment',
    XENDIT_TOPUP_SUCCESS: 'xendit-topupsuccessful',
  },
  STATUS_MODAL: {
    CLOSE_BUTTON: '-close-button',
    PRIMARY_BUTTON: '-primary-button',
    SECONDARY_BUTTON: '-secondary-button',
  },
  TOKARA_HISTORY: { TRANSACTION: 'transaction-', DATE: 'date-' },
} as const;

/** Test ids in the pay tab. An id that starts with "-" is added to the id of its section. */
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
