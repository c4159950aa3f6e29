const home = 'mirabo-home';
const coupons = 'mirabo-coupon-selection';
const redemption = 'mirabo-redemption';
const confirmation = 'mirabo-confirm-redemption';
const packages = 'mirabo-package-selection';

export const miraboClubTestIds = {
  MIRABO_HOME: {
    PREFIX: home,
    FAQ_BTN: `${home}-faq-btn`,
    MOBILE_NUMBER_TXT_INPUT: `${home}-mobile-number-txt-input`,
    CONTINUE: `${home}-continue-btn`,
    SCAN_QR_BTN: `${home}-scan-qr-btn`,
  },
  COUPON_SELECTION: {
    PREFIX: coupons,
    FAQ_BTN: `${coupons}-faq-btn`,
    RADIO_BTN: `${coupons}-radio-btn`,
    REDEEM_PROMOS_BTN: `${coupons}-redeem-promos-btn`,
  },
  REDEMPTION_SCREEN: {
    PREFIX: redemption,
    CLOSE_BTN: `${redemption}-close-btn`,
    HEADER: `${redemption}-header`,
    DISCOUNT_TITLE: `${redemption}-discount-title`,
  },
  CONFIRM_REDEMPTION_SCREEN: {
    DISCOUNT_DETAILS_CONTAINER: `${confirmation}-discount-details-container`,
    CONFIRM_REDEMPTION_BTN: `${confirmation}-confirm-redemption-btn`,
  },
  PACKAGE_SELECTION_SCREEN: {
    FAQ_BTN: `${packages}-faq-btn`,
    PACKAGE_CONTAINER: `${packages}-package-container`,
    INVITE_SUKI_TO_SIGNUP_BTN: `${packages}-invite-suki-to-sign-up-btn`,
  },
  /** Behind the prefix of the screen that shows them. */
  COUPON_CONTAINER: '-coupon-container',
  INVITE_SUKI_CONTAINER: '-invite-suki-container',
  INVITE_NEW_SUKIS_BTN: '-invite_new_sukis-btn',
} as const;
