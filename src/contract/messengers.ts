/** The messenger apps' ids in the app stores. */
export const FBM_PACKAGE_NAME = 'com.facebook.orca';
export const FBM_APP_STORE_ID = '454638411';
/** @public */
export const VIBER_PACKAGE_NAME = 'com.viber.voip';
export const VIBER_APP_STORE_ID = '382617920';

/** Part of every short link to a chat. The slashes exclude other hosts, such as "team.me". */
export const messengerShortLink = '//m.me/';
