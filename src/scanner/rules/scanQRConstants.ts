import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { QRTypes } from '@/contract/scanner';
import { appStrings } from '@/core/appStrings';
import { scannerTexts as texts } from '@/scanner/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

/** Kinds of codes that the owner can type. */
export const codeTypes = { SCAN_TO_PAY: 'scan_to_pay', PROMO_SCAN: 'promo_scan' } as const;
type CodeType = (typeof codeTypes)[keyof typeof codeTypes];

export interface ScannerFooter {
  title: string;
  btnText: string;
  /** The button's name in events. */
  eventBtnText: string;
  leftIcon?: string;
  rightIcon?: string;
  /** Shows the names of banks and wallets whose codes can be scanned. */
  hasQRPHNote?: true;
  /** Draws the button with a border. */
  isOutlined?: true;
}

interface ScreenParams {
  headerTitle: string;
  footer?: ScannerFooter;
}

const { CIRCLE_QUESTION, CHEVRON_RIGHT, ARROW_RIGHT } = iconNames;

const screens: Readonly<Record<string, ScreenParams>> = {
  [QRTypes.SHIPPER_TOPUP]: { headerTitle: texts.TOP_UP_KAY_SHIPPER_HYPHEN },
  [QRTypes.PERSONNEL_VERIFICATION]: { headerTitle: texts.VERIFY_ZENTARO_PERSONNEL },
  [QRTypes.LEDRA_BILL]: { headerTitle: texts.VERIFY_LEDRA_BILL },
  [QRTypes.QRPH_VALIDATION]: { headerTitle: texts.ACTIVATE_QR_CODE },
  [QRTypes.SCAN_TO_PAY]: {
    headerTitle: texts.SCAN_TO_PAY,
    footer: {
      title: texts.HINDI_MA_SCAN_ANG_QR,
      btnText: texts.ENTER_SUPPLIER_CODE,
      eventBtnText: ButtonNames.ENTER_CODE,
      rightIcon: CHEVRON_RIGHT,
    },
  },
  [QRTypes.LEDRA_OUTBOUND]: {
    headerTitle: texts.SCAN_QR_CODE,
    footer: {
      title: '',
      btnText: texts.SAAN_PWEDE_MAGBAYAD,
      eventBtnText: ButtonNames.SUPPLIERS_LIST,
      leftIcon: CIRCLE_QUESTION,
      rightIcon: ARROW_RIGHT,
      hasQRPHNote: true,
      isOutlined: true,
    },
  },
};

const general: ScreenParams = {
  headerTitle: texts.SCAN_QR_CODE,
  footer: {
    title: '',
    btnText: texts.ANONG_PWEDENG_I_SCAN,
    eventBtnText: ButtonNames.WHAT_TO_SCAN,
    leftIcon: CIRCLE_QUESTION,
  },
};

/** The title above the camera, and the texts below it. */
export const getScreenParams = (qrUseCase?: string | false) => screens[qrUseCase || ''] ?? general;

export interface CodeEntry {
  id: CodeType;
  title: string;
  textLabel: string;
  /** The name of an illustration, shown under the heading. */
  bannerImage?: string;
  primaryButtonText?: string;
  emptyPlaceholder?: string;
  /** Uses the app's own number keys instead of the phone's keyboard. */
  isCustomKeyboard: boolean;
  checkAlphaNumeric?: boolean;
  errorText?: string;
  testIdPrefix?: string;
}

const codeEntries: Readonly<Record<string, CodeEntry>> = {
  [codeTypes.SCAN_TO_PAY]: {
    id: codeTypes.SCAN_TO_PAY,
    title: texts.ENTER_SUPPLIER_CODE,
    textLabel: texts.SUPPLIER_CODE,
    bannerImage: illustrationNames.PHOTO_QR,
    isCustomKeyboard: true,
  },
  [codeTypes.PROMO_SCAN]: {
    id: codeTypes.PROMO_SCAN,
    title: texts.ENTER_PROMO_CODE_CAPITAL,
    textLabel: texts.PROMO_TITLE,
    primaryButtonText: texts.REDEEM_PROMO,
    emptyPlaceholder: 'ex. ABCD1234',
    isCustomKeyboard: false,
    checkAlphaNumeric: true,
    errorText: texts.ENTER_VALID_MIRABO_PROMO_CODE,
    testIdPrefix: 'mirabo',
  },
};

/** The texts and settings of the sheet for this kind of code. */
export const getBottomSheetProps = (id: string): CodeEntry | undefined => codeEntries[id];

/** The pop-up that says why a code can't be used. */
export interface CodeRefusal {
  iconName: string;
  title: string;
  message: string;
  primaryButtonText: string;
}

export const InvalidQRModalProps: CodeRefusal = {
  iconName: illustrationNames.FAILED,
  title: texts.INVALID_QR_TITLE,
  message: texts.INVALID_CODE_MESSAGE,
  primaryButtonText: appStrings.TRY_AGAIN,
};
export const InActiveFeatureFlagStatusProps: CodeRefusal = {
  iconName: illustrationNames.INFO,
  title: texts.SWITCHED_OFF_TITLE,
  message: texts.SWITCHED_OFF_MESSAGE,
  primaryButtonText: appStrings.CLOSE,
};
export const PromoExpireModalProps: CodeRefusal = {
  iconName: illustrationNames.INFO,
  title: texts.PROMO_EXPIRED_TITLE,
  message: texts.PROMO_EXPIRED_MESSAGE,
  primaryButtonText: appStrings.CLOSE,
};
export const PromoAlreadyRedeemedProps: CodeRefusal = {
  iconName: illustrationNames.INFO,
  title: texts.PROMO_REDEEMED_TITLE,
  message: texts.PROMO_REDEEMED_MESSAGE,
  primaryButtonText: appStrings.CLOSE,
};
