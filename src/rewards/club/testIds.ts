const MIRABO_HOME_PREFIX = 'mirabo-home';
const MIRABO_COUPON_SELECTION_PREFIX = 'mirabo-coupon-selection';
const MIRABO_REDEMPTION_PREFIX = 'mirabo-redemption';
const MIRABO_CONFIRM_REDEMPTION_PREFIX = 'mirabo-confirm-redemption';
const MIRABO_PACKAGE_SELECTION_PREFIX = 'mirabo-package-selection';

export const miraboClubTestIds = {
  MIRABO_HOME: {
    PREFIX: MIRABO_HOME_PREFIX,
    FAQ_BTN: `${MIRABO_HOME_PREFIX}-faq-btn`,
    MOBILE_NUMBER_TXT_INPUT: `${MIRABO_HOME_PREFIX}-mobile-number-txt-input`,
    CONTINUE: `${MIRABO_HOME_PREFIX}-continue-btn`,
    SCAN_QR_BTN: `${MIRABO_HOME_PREFIX}-scan-qr-btn`,
  },
  COUPON_SELECTION: {
    PREFIX: MIRABO_COUPON_SELECTION_PREFIX,
    FAQ_BTN: `${MIRABO_COUPON_SELECTION_PREFIX}-faq-btn`,
    RADIO_BTN: `${MIRABO_COUPON_SELECTION_PREFIX}-radio-btn`,
    REDEEM_PROMOS_BTN: `${MIRABO_COUPON_SELECTION_PREFIX}-redeem-promos-btn`,
  },
  REDEMPTION_SCREEN: {
    PREFIX: MIRABO_REDEMPTION_PREFIX,
    CLOSE_BTN: `${MIRABO_REDEMPTION_PREFIX}-close-btn`,
    HEADER: `${MIRABO_REDEMPTION_PREFIX}-header`,
    DISCOUNT_TITLE: `${MIRABO_REDEMPTION_PREFIX}-discount-title`,
  },
  CONFIRM_REDEMPTION_SCREEN: {
    DISCOUNT_DETAILS_CONTAINER: `${MIRABO_CONFIRM_REDEMPTION_PREFIX}-discount-details-container`,
    CONFIRM_REDEMPTION_BTN: `${MIRABO_CONFIRM_REDEMPTION_PREFIX}-confirm-redemption-btn`,
  },
  PACKAGE_SELECTION_SCREEN: {
    FAQ_BTN: `${MIRABO_PACKAGE_SELECTION_PREFIX}-faq-btn`,
    PACKAGE_CONTAINER: `${MIRABO_PACKAGE_SELECTION_PREFIX}-package-container`,
    INVITE_SUKI_TO_SIGNUP_BTN: `${MIRABO_PACKAGE_SELECTION_PREFIX}-invite-suki-to-sign-up-btn`,
  },
  /** These are the ends of test ids. Each one follows the prefix of the screen that shows the element. */
  COUPON_CONTAINER: '-coupon-container',
  INVITE_SUKI_CONTAINER: '-invite-suki-container',
  INVITE_NEW_SUKIS_BTN: '-invite_new_sukis-btn',
} as const;
