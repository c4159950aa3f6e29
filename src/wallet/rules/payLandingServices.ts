import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { isCrumbo } from '@/core/settings/editions';
import { checkIsActiveCreditLine } from '@/credit/rules/creditStanding';
import { getLightIcon, getRegularIcon, type IconReference } from '@/ui/icons/iconFamilies';
import { sectionTexts as texts } from '@/wallet/sectionTexts';
import { OTHER_SERVICES, type OtherService } from './walletServices';

/** The services that the owner can pay for in the app. */
export const IN_APP_SERVICES = {
  LOAD: 'load',
  ORDER: 'order',
  BILLS_PAY: 'bills-pay',
  GAMING_PINS: 'gaming-pins',
  CASH_IN: 'cashin',
} as const;
export type InAppService = (typeof IN_APP_SERVICES)[keyof typeof IN_APP_SERVICES];

interface InAppTile {
  label: string;
  type: InAppService;
  size: number;
  icon: IconReference;
  is_enabled: boolean;
}

interface InAppStanding {
  /** True if store credit pays for the services. */
  isLedra?: boolean;
  isOrderingEnabled?: boolean;
  areEservicesEnabled?: boolean;
}

export const PayInAppServices = ({
  isLedra = false,
  isOrderingEnabled = false,
  areEservicesEnabled: is_enabled = false,
}: InAppStanding): readonly InAppTile[] => [
  {
    label: texts.ORDER,
    type: IN_APP_SERVICES.ORDER,
    size: 20,
    icon: getRegularIcon(iconNames.CART_SHOPPING),
    is_enabled: isOrderingEnabled,
  },
  {
    label: appStrings.LOAD,
    type: IN_APP_SERVICES.LOAD,
    size: 18,
    icon: getRegularIcon(iconNames.MOBILE),
    is_enabled,
  },
  {
    label: texts.BILLS_PAY,
    type: IN_APP_SERVICES.BILLS_PAY,
    size: 20,
    icon: getLightIcon(iconNames.FILE_INVOICE),
    is_enabled,
  },
  {
    label: texts.GAMING_AND_SUBSCRIPTION_PINS,
    type: IN_APP_SERVICES.GAMING_PINS,
    size: 24,
    icon: getRegularIcon(iconNames.GAMEPAD_MODERN),
    is_enabled,
  },
  {
    label: appStrings.CASH_IN,
    type: IN_APP_SERVICES.CASH_IN,
    size: 20,
    icon: getRegularIcon(iconNames.MONEY_BILL_WAVE),
    is_enabled: is_enabled && !isLedra,
  },
];

interface WalletTile {
  id: number;
  type: OtherService;
  label: string;
  is_enabled: boolean;
  icon: string;
  iconSize: number;
  /** Shows a placeholder while the data of this service is loading. */
  considerLoading?: boolean;
}

interface WalletStanding {
  isLedra?: boolean;
  isWallet?: boolean;
  /** True if the store has asked for its own QR code. It is `null` if this isn't known. */
  hasDigitalQR?: boolean | null;
  isQRPHEnabled?: boolean;
}

export const qrPhLabel = (hasDigitalQR: boolean | null) => {
  if (hasDigitalQR === null) return texts.QRPH;
  return hasDigitalQR ? texts.MY_QRPH : texts.REQUEST_QRPH;
};

const arrow = { icon: iconNames.CHEVRON_RIGHT, iconSize: 14 };

export const otherWalletServices = ({
  isLedra = false,
  isWallet = false,
  hasDigitalQR = false,
  isQRPHEnabled = false,
}: WalletStanding): readonly WalletTile[] => [
  {
    id: 1,
    type: OTHER_SERVICES.TOP_UP,
    label: isLedra ? texts.TOP_UP_TO_PAY_BILL : texts.TOP_UP_WALLET,
    is_enabled: !isCrumbo(),
    icon: iconNames.PLUS_CIRCLE,
    iconSize: 20,
  },
  {
    id: 2,
    type: OTHER_SERVICES.QRPH,
    label: qrPhLabel(hasDigitalQR),
    is_enabled: isQRPHEnabled && !isLedra,
    ...arrow,
    considerLoading: true,
  },
  {
    id: 3,
    type: OTHER_SERVICES.LINK_ACCOUNTS,
    label: texts.LINK_BANK_ACCOUNTS,
    is_enabled: !isCrumbo() && !isLedra,
    ...arrow,
  },
  {
    id: 4,
    type: OTHER_SERVICES.REQUEST_LEDRA_INCREASE,
    label: texts.REQUEST_LIMIT_INCREASE,
    is_enabled: !isCrumbo() && !isWallet && checkIsActiveCreditLine(),
    ...arrow,
    considerLoading: true,
  },
  {
    id: 5,
    type: OTHER_SERVICES.LEARN_LEDRA,
    label: texts.LEARN_ABOUT_LEDRA,
    is_enabled: isLedra,
    ...arrow,
  },
  {
    id: 6,
    type: OTHER_SERVICES.LEARN_WALLET,
    label: texts.LEARN_ABOUT_WALLET,
    is_enabled: isWallet,
    ...arrow,
  },
];

interface StoreTool {
  id: number;
  label: string;
  type: OtherService;
  description: string;
  icon: string;
}

export const otherServices: readonly StoreTool[] = [
  {
    id: 1,
    label: texts.CASH_MANAGER,
    type: OTHER_SERVICES.CASH_MANAGER,
    description: texts.CASH_MANAGER_DESCRIPTION,
    icon: 'wallet',
  },
  {
    id: 2,
    label: texts.SUKI_UTANG,
    type: OTHER_SERVICES.SUKI,
    description: texts.SUKI_UTANG_DESCRIPTION,
    icon: 'book',
  },
  {
    id: 3,
    label: appStrings.PRICE_CHALLENGE,
    type: OTHER_SERVICES.VALURO,
    description: texts.VALURO_DESCRIPTION,
    icon: iconNames.TAG,
  },
];
