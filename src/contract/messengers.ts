/** The messenger apps that links open, as the app stores know them. */
export const FBM_PACKAGE_NAME = 'com.facebook.orca';
export const FBM_APP_STORE_ID = '454638411';
/** @public */
export const VIBER_PACKAGE_NAME = 'com.viber.voip';
export const VIBER_APP_STORE_ID = '382617920';

/** Part of every short link to a chat. The slashes exclude other hosts that end in the same letters. */
export const messengerShortLink = '//m.me/';
