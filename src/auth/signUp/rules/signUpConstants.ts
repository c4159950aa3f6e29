import { signUpTexts as texts } from '@/auth/signUpTexts';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const data_consent_prefix = 'We collect data and personal information which include, but are not limited to,';
const data_consent = ' names, addresses, phone numbers, and installed application information';
const data_consent_suffix =
  ' to improve customer service experience and other legitimate business purposes, which includes sharing the data to a third party to enable fraud-detection services to prevent fraudulent transactions.';

/** Texts and pictures of the sign-up, and of the introduction for new owners in the Nuro edition. */
export const signUpConstants = {
  TERMS_PRIVACY_POPUP_MAIN: {
    PRIMARY_BTN: { label: 'Agree and continue' },
    SECONDARY_BTN: { label: 'Cancel' },
    TEXT_COPIES: {
      title: 'Data & Privacy',
      instructions: [
        { text: `I agree to the guidelines of the ${envConfig.app} ` },
        { text: 'Terms & Conditions', URL: 'TERMS_AND_CONDITIONS', REDIRECTION_URL: envConfig.ZENTARO_TERMS },
        { text: `. I also understand the ${envConfig.app} ` },
        { text: 'Privacy Policy', URL: 'PRIVACY_POLICY', REDIRECTION_URL: envConfig.ZENTARO_PRIVACY_POLICY },
        { text: ' and how my data is used to improve my app experience.' },
      ],
      data_consent_prefix,
      data_consent,
      data_consent_suffix,
      dataConsent: data_consent_prefix + data_consent + data_consent_suffix,
      privacy_title: 'To proceed, you need to agree to our policies.',
    },
  },

  /**
   * The server's names of the store types, each with its English name in the app. `storeFormatIcons` has the same
   * order.
   */
  businessTypes: {
    'Wala akong negosyo': 'I have no business',
    'Sari sari store': 'Store',
    'Online Seller': 'Online Seller',
    'Carinderia / Canteen / Eatery': 'Canteen / Eatery',
    Wholesaler: 'Wholesaler',
    'General Merchandise': 'General Merchandise',
    Palengke: 'Market',
    Bakery: 'Bakery',
    Bigasan: 'Rice Store',
    'Botika / Pharmacy': 'Pharmacy',
    Laundromat: 'Laundromat',
    'Hardware Store': 'Hardware Store',
    'Iba Pang Negosyo': 'Others',
  } as Readonly<Record<string, string>>,

  educationalScreen1: {
    title: () => `${appStrings.WELCOME}, ${keyValueStore.get(storageKeys.STORE_NAME)}!`,
    subtitle: () => texts.ZENTARO_EDUCATIONAL_SCREEN_1_TITLE,
    items: [
      { description: texts.ZENTARO_EDUCATIONAL_SCREEN_1_ITEM_1, image: illustrationNames.VUDARUR },
      { description: texts.ZENTARO_EDUCATIONAL_SCREEN_1_ITEM_3, image: illustrationNames.ZT_COIN },
      { description: texts.ZENTARO_EDUCATIONAL_SCREEN_1_ITEM_4, image: illustrationNames.LEDRA_ICON },
    ],
    isTitleBeforeWelcome: true,
    next: true,
  },

  reasonsToBelive: [],
} as const;
