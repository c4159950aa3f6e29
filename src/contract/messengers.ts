/** The messenger apps that links open, as the app stores know them. */
export const FBM_PACKAGE_NAME = 'com.facebook.orca';
export const FBM_APP_STORE_ID = '454638411';
/** @public */
export const VIBER_PACKAGE_NAME = 'com.viber.voip';
export const VIBER_APP_STORE_ID = '382617920';

/** Short links to a chat. The slashes tell their host from others that end in the same letters. */
export const messengerShortLink = '//m.me/';
