import { popUpNames, states } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { eServiceTypes } from '@/contract/settings';
import { appStrings } from '@/core/appStrings';
import { outcomeTexts as texts } from '@/eservices/outcomeTexts';
import { entryOf } from './eServiceMerchantData';
import {
  isBillPaymentProcessing,
  isBillPaymentSuccessful,
  isTelcoProcessing,
  isTelcoSuccessful,
  isWalletProcessing,
  isWalletSuccessful,
} from './outcomes';

const { DB_TELCO, DB_BILLERS, DB_WALLETS, DB_FINANCE, DB_LEDRA } = eServiceTypes;

/** While the app fetches a receipt, it passes this value to `getProcessingMessages` in place of a service. */
export const RECEIPT_LOADING = 'receipt_loading';

const processingScreens: Readonly<Record<string, string>> = {
  [DB_BILLERS]: screenNames.BillerPaymentProcessingActivity,
  [DB_TELCO]: screenNames.LoadRequestProcessingActivity,
  [DB_WALLETS]: screenNames.TopUpRequestProcessingActivity,
  [DB_FINANCE]: screenNames.PaymentProcessingActivity,
  [DB_LEDRA]: screenNames.LedraPaymentProcessingActivity,
};

/** The screen's name in events while a payment is being processed. */
export const getScreenName = (eServiceType: string): string | undefined => processingScreens[eServiceType];

interface Message {
  header: string;
  message: string;
}

const lastMessage = (service: string, provider: string, name: string, number: string): Message | undefined => {
  const to = (...words: string[]) => ({
    header: texts.PROCESSING,
    message: [texts.CONNECTING_WITH, ...words].filter(Boolean).join(' '),
  });
  if (service === DB_BILLERS) return to(provider);
  if (service === DB_TELCO || service === DB_WALLETS) return to(name, number && texts.TO, number);
  if (service === DB_FINANCE) return to(name);
  if (service === DB_LEDRA) return { header: texts.PROCESSING, message: texts.CONNECTING };
  if (service === RECEIPT_LOADING) return { header: appStrings.GETTING_RECEIPT, message: texts.DO_NOT_CLOSE };
};

/** The messages that show one after the other while the owner waits. */
export const getProcessingMessages = (service: string, provider = '', name = '', number = ''): Message[] => {
  const last = lastMessage(service, provider, name, number);
  return [
    { header: texts.CONTACTING_SERVERS, message: texts.CONNECTING },
    { header: texts.TRANSACTION_CONFIRMED, message: texts.DO_NOT_CLOSE },
    ...(last ? [last] : []),
  ];
};

type Names = readonly [successful: string, processing: string, failed: string];
type Tests = readonly [isSuccessful: (status: unknown) => boolean, isProcessing: (status: unknown) => boolean];

const popUps: Readonly<Record<string, readonly [Tests, Names]>> = {
  [DB_BILLERS]: [
    [isBillPaymentSuccessful, isBillPaymentProcessing],
    [popUpNames.BillPaymentSuccessModal, popUpNames.BillPaymentProcessingModal, popUpNames.BillPaymentErrorModal],
  ],
  [DB_TELCO]: [
    [isTelcoSuccessful, isTelcoProcessing],
    [popUpNames.TelcoSuccessModal, popUpNames.TelcoProcessingModal, popUpNames.TelcoErrorModal],
  ],
  [DB_WALLETS]: [
    [isWalletSuccessful, isWalletProcessing],
    [popUpNames.WalletSuccessModal, popUpNames.WalletProcessingModal, popUpNames.WalletErrorModal],
  ],
};

/** Despite its name, returns a single name. Events use it for the pop-up that the owner sees at this status. */
export const getPopUpParameters = (eServiceType: string, { status }: { status?: string }): string | undefined => {
  const [tests, names] = popUps[eServiceType] ?? [];
  if (!tests || !names) return;
  if (tests[0](status)) return names[0];
  return tests[1](status) ? names[1] : names[2];
};

/** Despite its name, returns the name of a service, not of a provider. Events use this name. */
export const getProviderName = (eServiceType: string): string => {
  const service = entryOf(eServiceType);
  return service.LEANPLUM_ESERVICE_NAME || service.USE_CASE?.DEFAULT || '';
};

/** Despite its name, returns a text for events. It marks sales of load that the owner started with a shortcut. */
export const isFromQuickLoad = (fromQuickLoad?: boolean) => (fromQuickLoad ? states.QUICK_LOAD : '');
