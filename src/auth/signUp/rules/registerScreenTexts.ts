import { signUpTexts as texts } from '@/auth/signUpTexts';
import { appStrings } from '@/core/appStrings';
import { APP_NAMES } from '@/core/productNames';
import { isFirstApp } from '@/education/rules/isFirstApp';

export interface RegisterField {
  key: string;
  label?: string;
  placeholder?: string;
  keyboardType?: 'default' | 'number-pad';
  /** Shows the country's prefix at the left of the field. */
  hasLeftComponent?: boolean;
  maxLength?: number;
  returnKeyType?: 'next' | 'done';
  /** The mask of the field. Each "9" stands for a digit. */
  pattern?: string;
  autoCapitalize?: 'none' | 'words';
  isOptional?: boolean;
  /** True for a button that looks like a field. */
  isFakeText?: boolean;
  onPress?: () => void;
  /** Runs when the keyboard's return key moves the focus to the next field. */
  onNext?: () => void;
}

export const MOBILE_NUMBER_KEY = 'MobileNumber';

export const registerInputFields: readonly RegisterField[] = [
  {
    key: 'FullName',
    label: appStrings.FULL_NAME_SMALL,
    placeholder: texts.FIRST_NAME_AT_LAST_NAME,
    returnKeyType: 'next',
    autoCapitalize: 'words',
  },
  {
    key: MOBILE_NUMBER_KEY,
    label: appStrings.MOBILE_NUMBER,
    placeholder: texts.MOBILE_NUMBER_PLACEHOLDER,
    keyboardType: 'number-pad',
    hasLeftComponent: true,
    maxLength: 12,
    returnKeyType: 'next',
    pattern: '999 999 9999',
  },
  {
    key: 'storeName',
    label: texts.PANGALAN_NG_NEGOSYO_O_TINDAHAN,
    placeholder: appStrings.STORE_NAME,
    returnKeyType: 'done',
    autoCapitalize: 'words',
  },
];

/** Texts of the sheet for a number that already has an account, in this app or in another one. */
export const signUpNegativeBottomSheet = (firstApp?: string | boolean | null) => {
  if (isFirstApp(firstApp)) {
    return {
      header: texts.SIGN_UP_FSAC_BTM_SHEET_HEADER,
      subHeader: texts.SIGN_UP_FSAC_BTM_SHEET_SUB_HEADER,
      buttonLabel: texts.SIGN_UP_FSAC_BTM_SHEET_BUTTON_LABEL,
    };
  }
  const app = APP_NAMES[String(firstApp)] ?? '';
  return {
    header: texts.SIGN_UP_FDAC_BTM_SHEET_HEADER(app),
    subHeader: texts.SIGN_UP_FDAC_BTM_SHEET_SUB_HEADER(app),
    buttonLabel: texts.SIGN_UP_FDAC_BTM_SHEET_BUTTON_LABEL(app),
  };
};
