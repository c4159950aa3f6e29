import { messengerShortLink } from '@/contract/messengers';
import { pagePaths } from '@/contract/paths/pages';
import { servicePaths } from '@/contract/paths/services';
import { eServiceTypes, linkDomain, ownMerchant, sessionKeys, statusCodes, tabConfigs } from '@/contract/settings';
import { runtimeSettings } from '@/platform/host/runtimeSettings';
import { servicesOrigin } from '@/platform/host/servicesOrigin';
import { defaultTexts } from './defaultTexts';
import { editionSettings } from './editionSettings';

/** Settings from the development server or the build. They replace the settings with the same names in `settings`. */
const chosen = runtimeSettings();

const below = <P extends Readonly<Record<string, string>>>(origin: string, paths: P) =>
  Object.fromEntries(Object.entries(paths).map(([name, path]) => [name, origin + path])) as {
    [K in keyof P]: `${string}${P[K]}`;
  };

const origin = servicesOrigin();
const edition = editionSettings[String(chosen.edition ?? process.env.EXPO_PUBLIC_EDITION)] ?? editionSettings.zentaro!;
const production = process.env.EXPO_PUBLIC_PRODUCTION === 'true';
const language = String(chosen.DEFAULT_LANGUAGE ?? edition.DEFAULT_LANGUAGE);
const storePage = 'https://play.google.com/store/apps/details?id=app.storeline';
const headers: Record<string, string> = { accept: 'application/json', 'x-app-type': edition.X_APP_TYPE };

const settings = {
  ...below(origin, servicePaths),
  ...below(origin, pagePaths),
  RETURNS_LINK: 'requests',
  PLAY_STORE_ZT_URL: storePage,
  IOS_APP_ID: '0000000000',
  FB_DEEPLINK: `fb://facewebmodal/f?href=${origin}${pagePaths.FB_URL}`,
  FB_MESSENGER_FORWARD_DEEP_LINK: 'fb-messenger://share?link=',
  VIBER_FORWARD_DEEP_LINK: 'viber://forward?text=',
  MESSENGER_SCHEME: 'fb-messenger://',
  /** The chat with the app's maker. */
  DEFAULT_FBM_MESSENGER_DEEPLINK: `https:${messengerShortLink}storeline`,
  /** The chat about new daily deals. */
  MESSENGER_DAILY_DEALS: `https:${messengerShortLink}storeline-deals`,
  DEEPLINK_DOMAIN: linkDomain as string,
  FETCHU_PACKAGE: 'app.storeline.fetchu',

  ZENTARO_APP_HTTP_HEADERS: headers,
  HTTP_HEADERS_FOR_MESSAGES: { ...headers },
  REPORT_ISSUE_TICKET_HEADER: headers,
  KYC_WEB_VIEW_HEADER: headers,
  ...statusCodes,
  API_DEPENDENCIES: { PURE_STORELINE: 'PURE_STORELINE', SIGNOUT: 'SIGNOUT' },

  ...edition,
  production,
  BUNDLE_BUILD_CODE: Number(process.env.EXPO_PUBLIC_BUILD_CODE ?? 1),
  ...tabConfigs,
  ANDROID_OS: 'android',
  APP_TIME_START: Date.now(),
  SQLITE_PRAGMA_USER_VERSION: 57,
  /** The bank account into which owners pay to top up. If it is empty, the app offers no top-up by deposit. */
  DEPOSIT_ACCOUNT_NAME: process.env.EXPO_PUBLIC_DEPOSIT_ACCOUNT_NAME ?? '',
  DEPOSIT_ACCOUNT_NUMBER: process.env.EXPO_PUBLIC_DEPOSIT_ACCOUNT_NUMBER ?? '',
  /** The company that makes the app and the company that lends the store credit, as the app's terms name them. */
  ZENTARO_ENTERPRISE_INC: 'Zentaro Enterprise, Inc.',
  Q2L_FINANCIAL_INC: 'Q2L Financial, Inc.',
  DEPOSIT_BANK_APP_LINK: 'bdo://',
  /** The last day on which the app asks new owners which brands they sell. If it is empty, the app never asks. */
  END_DATE_OF_RECOMMENDED_PRODUCTS: '',
  LOCALITY_LAST_UPDATED_AT: '2024-01-01 00:00:00',
  ZT_DEFAULT_MERCHANT_ID: ownMerchant.id as string,
  ZT_DEFAULT_MERCHANT_CODE: ownMerchant.code as string,
  DEFAULT_MERCHANT_ID: ownMerchant.id as string,
  TOKARA_PAYMENT_OPTION: 'tokara',
  LEDRA_PAYMENT_OPTION: 'ledra',

  // Test builds switch these on.
  DEVICE_STATUS_BYPASS: false,
  SHOW_TRANSACTION_STATUS_MODAL: false,
  INVALID_SESSION: false,
  TEST_PAYMENT: false,
  testOOS: false,

  // Only the build sets the ids and keys of outside services. An empty one switches its service off.
  INSURANCE_REGISTRATION_HEADER_X_APP_ID: process.env.EXPO_PUBLIC_INSURANCE_APP_ID ?? '',
  INSURANCE_REGISTRAION_HEADER_X_APP_KEY: process.env.EXPO_PUBLIC_INSURANCE_APP_KEY ?? '',
  GOOGLE_MAPS_PLATFORM_KEY: process.env.EXPO_PUBLIC_MAPS_KEY ?? '',
  MOENGAGE_APP_ID: process.env.EXPO_PUBLIC_MARKETING_APP_ID ?? '',

  ...sessionKeys,
  ...eServiceTypes,
  MORE: language === 'eng' ? 'More' : 'Iba pa',
  ...(language === 'eng' ? defaultTexts.eng : defaultTexts.ph),
};

/**
 * The settings of this build: its edition, the URLs of its services and its switches. They never change while it runs.
 */
export const envConfig: Readonly<typeof settings> = { ...settings, ...chosen };
