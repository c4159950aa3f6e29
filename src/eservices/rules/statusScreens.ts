import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ServiceOutcome } from '@/contract/records/eServicePayment';
import { eServiceTypes } from '@/contract/settings';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { appStrings } from '@/core/appStrings';
import { ESERVICE_MERCHANT_DATA } from './eServiceMerchantData';

/** The texts, icon and buttons that show the result of a payment. */
interface StatusScreen {
  /** The screen's name in events. */
  screen?: string;
  /** The name of an icon in `EServicesIcons`. */
  icon?: string;
  heading?: string;
  title?: string;
  description?: string;
  buttons?: { primaryButton: string; secondaryButton?: string };
  backIcon?: string;
}

interface Ended {
  eServiceType: string;
  statusInfo?: Pick<ServiceOutcome, 'status' | 'retry'>;
  error?: { errorTitle?: string; errorMessage?: string };
  biller?: string;
}

const { DB_TELCO, DB_WALLETS, DB_BILLERS, DB_LEDRA, DB_QR_MERCHANTS } = eServiceTypes;
const { SUCCESSFUL, PROCESSING, FAILURE, ORDER_NOT_PROCESSED } = TRANSACTION_STATUS;
const { ESERV_TRY_AGAIN, ESERV_CANCEL, BUMALIK_SA_E_KALYO, LEDRA_SUBUKAN_MULI } = ButtonNames;

const success: StatusScreen = { screen: screenNames.TransactionSuccessScreen, icon: 'transaction_success' };
const processing: StatusScreen = { screen: screenNames.TransactionProcessingScreen, icon: 'transaction_processing' };
const failure: StatusScreen = { screen: screenNames.TransactionFailureScreen, icon: 'transaction_failure' };

/** A service's texts for payments that failed or never reached the service. */
const wordsOf = (eServiceType: string, biller?: string) => {
  if (eServiceType === DB_TELCO) return ESERVICE_MERCHANT_DATA.telco.TRANSACTION_STATUS_SCREEN;
  if (eServiceType === DB_WALLETS) return ESERVICE_MERCHANT_DATA.wallets.TRANSACTION_STATUS_SCREEN;
  const words = ESERVICE_MERCHANT_DATA.billers.TRANSACTION_STATUS_SCREEN(biller);
  return { ...words, ERROR_DESCRIPTION_TITLE: undefined };
};

/** The buttons below a result. If the owner can try again, the button for that comes first. */
const buttonsOf = (eServiceType: string, retry?: boolean) => {
  const leave = eServiceType === DB_BILLERS ? ESERV_CANCEL : BUMALIK_SA_E_KALYO;
  const canRetry = retry && eServiceType !== DB_WALLETS;
  return canRetry ? { primaryButton: ESERV_TRY_AGAIN, secondaryButton: leave } : { primaryButton: leave };
};

const notProcessed = (eServiceType: string, retry?: boolean): StatusScreen => {
  const words = eServiceType === DB_LEDRA ? undefined : wordsOf(eServiceType);
  return {
    ...failure,
    title: words?.NOT_PROCESSED_TITLE,
    description: words?.NOT_PROCESSED_DESCRIPTION,
    buttons: retry
      ? { primaryButton: ESERV_TRY_AGAIN, secondaryButton: BUMALIK_SA_E_KALYO }
      : { primaryButton: appStrings.BACK_TO_HOME },
  };
};

const serviceScreen = ({ eServiceType, statusInfo = {}, error = {}, biller }: Ended): StatusScreen => {
  if (statusInfo.status === SUCCESSFUL) return success;
  if (statusInfo.status === PROCESSING) return processing;
  if (statusInfo.status !== FAILURE) return {};
  const words = wordsOf(eServiceType, biller);
  return {
    ...failure,
    ...(eServiceType !== DB_BILLERS && { title: error.errorTitle || words.ERROR_DESCRIPTION_TITLE }),
    description: error.errorMessage || words.ERROR_DESCRIPTION,
    buttons: buttonsOf(eServiceType, statusInfo.retry),
  };
};

/** The icon and buttons that the owner sees after paying back store credit. */
const creditScreens: Readonly<Record<string, StatusScreen>> = {
  [SUCCESSFUL]: { icon: 'transaction_success' },
  [PROCESSING]: { icon: 'processing' },
  [FAILURE]: {
    icon: 'transaction_failure',
    buttons: { primaryButton: LEDRA_SUBUKAN_MULI, secondaryButton: ESERV_CANCEL },
  },
};

const scanToPay = ESERVICE_MERCHANT_DATA.qr_merchants.TRANSACTION_STATUS_SCREEN();
const supplierScreens: Readonly<Record<string, StatusScreen>> = {
  [SUCCESSFUL]: {
    screen: screenNames.PayOutbound.RimboSuccessful,
    icon: 'transaction_success',
    heading: scanToPay.SUCCESSFUL,
    backIcon: iconNames.CLOSE,
  },
  [PROCESSING]: {
    screen: screenNames.PayOutbound.RimboProcessing,
    icon: 'transaction_processing',
    heading: scanToPay.PROCESSING,
    backIcon: iconNames.CLOSE,
  },
};

/** Despite its name, returns the texts, icon and buttons for the result of a payment. */
export const getTransactionStatusScreenName = (ended: Ended): StatusScreen => {
  const { eServiceType, statusInfo: { status = '', retry } = {} } = ended;
  if (eServiceType === DB_QR_MERCHANTS) return supplierScreens[status] ?? {};
  const isService = eServiceType === DB_TELCO || eServiceType === DB_WALLETS || eServiceType === DB_BILLERS;
  if (!isService && eServiceType !== DB_LEDRA) return {};
  if (status === ORDER_NOT_PROCESSED) return notProcessed(eServiceType, retry);
  return isService ? serviceScreen(ended) : (creditScreens[status] ?? {});
};
