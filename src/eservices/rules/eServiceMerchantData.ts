import {
  NETWORK_OFFLINE,
  remittanceStatusCodes,
  telcoStatusCodes,
  walletResponseCodes,
  walletStatusCodes,
} from '@/contract/eServiceCodes';
import { serviceNames, TransactionBookType, telcoCategories } from '@/contract/eServices';
import { eServicePaths } from '@/contract/paths/eServicePaths';
import { eServiceTypes } from '@/contract/settings';
import { appStrings } from '@/core/appStrings';
import { isBrivo } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { merchantTexts as texts } from '@/eservices/merchantTexts';
import { texts as headerTexts } from '@/eservices/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

/** Explains how to get a service that isn't open to the store yet. */
const notActivated = {
  imageSource: illustrationNames.UNLOCK,
  mainHeading: texts.NOT_ACTIVATED,
  subHeadingIfNoOrders1: texts.IF_NO_ORDERS_1,
  subHeadingIfNoOrders2: texts.IF_NO_ORDERS_2,
  subHeadingIfPlacedOrder: texts.IF_PLACED_ORDER,
  mainButtonText: appStrings.ORDER_NOW,
  secondaryButtonText: appStrings.CANCEL,
};

const notProcessed = {
  NOT_PROCESSED_TITLE: texts.NOT_PROCESSED_TITLE,
  NOT_PROCESSED_DESCRIPTION: texts.NOT_PROCESSED_DESCRIPTION,
};

const telco = {
  TELCO: {
    ...notActivated,
    INDEX: 6,
    SERVICE_NAME: 'Load',
    SERVICE_SUMMARY: texts.TELCO_SERVICE_SUMMARY,
    ICONE_NAME_V2: 'load_icon_v2',
    CURRENT_SCREEN_CATEGORY: 'Load',
    heading: texts.TELCO_HEADING,
    subHeading: texts.TELCO_SUB_HEADING,
  },
  GAMING: {
    ...notActivated,
    INDEX: 3,
    SERVICE_NAME: 'Gaming',
    SERVICE_SUMMARY: texts.GAMING_SERVICE_SUMMARY,
    ICONE_NAME_V2: 'gaming_icon_v2',
    CURRENT_SCREEN_CATEGORY: 'Gaming',
    heading: texts.GAMING_HEADING,
    subHeading: texts.GAMING_SUB_HEADING,
  },
  categories: telcoCategories,
  API_BASE_URL: envConfig.TELCO_API_BASE_URL,
  ENDPOINTS: eServicePaths.telco,
  FILTER_PARAMS: ['display_name', 'face_value'],
  statusCodes: telcoStatusCodes,
  ERROR_TITLES: { NETWORK_OFFLINE },
  MOBILE_NUMBER_SCREEN: { SUKI_CUSTOMER_HEADER: texts.SUKI_CUSTOMER_HEADER },
  TRANSACTION_STATUS_SCREEN: {
    ...notProcessed,
    ERROR_DESCRIPTION_TITLE: texts.TELCO_ERROR_TITLE,
    ERROR_DESCRIPTION: texts.BILLS_ERROR_DESCRIPTION,
  },
  CREDIT_SERVICE_KEY: 'eservices',
  USE_CASE: { DEFAULT: 'Load' },
  GQL_TRANSACTION_BOOK_TYPE: TransactionBookType.TELCO_BOOK,
  LEANPLUM_ESERVICE_NAME: 'Telco',
} as const;

const inHistory = (end: string) => `${texts.I_CHECK_ANG} ${appStrings.KALYO_PLUS} ${end}`;

const billers = {
  ...notActivated,
  INDEX: 1,
  SERVICE_NAME: 'Bills',
  SERVICE_SUMMARY: texts.BILLERS_SERVICE_SUMMARY,
  ICON_NAME: 'billing_icon',
  ICONE_NAME_V2: 'billing_icon_v2',
  API_BASE_URL: envConfig.BILL_PAYMENTS_API_BASE_URL,
  API_BASE_URL_V2: envConfig.BILL_PAYMENTS_API_BASE_URL_V2,
  ENDPOINTS: eServicePaths.billers,
  LEDRA_IF_BILLS_ACTIVATED: headerTexts.LEDRA_IF_BILLS_ACTIVATED,
  LEDRA_IF_BILLS_NOT_ACTIVATED: headerTexts.LEDRA_IF_BILLS_NOT_ACTIVATED,
  CREDIT_SERVICE_KEY: 'eservices',
  USE_CASE: { DEFAULT: 'Bills Payment' },
  GQL_TRANSACTION_BOOK_TYPE: TransactionBookType.BILLS_BOOK,
  CURRENT_SCREEN_CATEGORY: 'Bills Payment',
  LEANPLUM_ESERVICE_NAME: 'Bills Payment',
  heading: texts.BILLERS_HEADING,
  subHeading: texts.BILLERS_SUB_HEADING,
  TRANSACTION_STATUS_SCREEN: (biller = '') => ({
    ...notProcessed,
    SUCCESSFUL: texts.TRANSACTION_PROCESSED,
    FAILURE: appStrings.PAYMENT_FAILED,
    PROCESSING: texts.BILLS_TRANSACTION_PROCESSING,
    PROCESSING_DESCRIPTION: inHistory(texts.BILLS_PROCESSING_DESCRIPTION),
    PROCESSING_DESCRIPTION_TITLE: texts.BILLS_PROCESSING_DESCRIPTION_TITLE,
    PROCESSING_RISK_AUTH_DESCRIPTION: inHistory(texts.PROCESSING_RISK_AUTH_DESCRIPTION),
    SUCCESS_DESCRIPTION: `${texts.BILLS_SUCCESS_DESCRIPTION} ${biller}.`,
    ERROR_DESCRIPTION: texts.BILLS_ERROR_DESCRIPTION,
    CONSOLIDATED_REBATES_TO_EARN_MESSAGE: texts.REBATES_TO_BE_EARNED,
    CONSOLIDATED_REBATES_EARNED_MESSAGE: texts.REBATES_EARNED,
    ORDER_NOT_PROCESSED: appStrings.PAYMENT_FAILED,
  }),
} as const;

const wallets = {
  ...notActivated,
  INDEX: 2,
  SERVICE_NAME: 'E-Wallet',
  SERVICE_SUMMARY: texts.WALLETS_SERVICE_SUMMARY,
  ICONE_NAME_V2: 'e_wallet_v2',
  API_BASE_URL: envConfig.WALLETS_API_BASE_URL,
  ENDPOINTS: eServicePaths.wallets,
  FILTER_PARAMS: ['name', 'amount'],
  statusCodes: walletStatusCodes,
  responseCodes: walletResponseCodes,
  TRANSACTION_STATUS_SCREEN: {
    ...notProcessed,
    ERROR_DESCRIPTION_TITLE: texts.WALLETS_ERROR_TITLE,
    ERROR_DESCRIPTION: texts.BILLS_ERROR_DESCRIPTION,
  },
  CREDIT_SERVICE_KEY: 'eservices',
  USE_CASE: { DEFAULT: 'E-Wallet Cash In' },
  GQL_TRANSACTION_BOOK_TYPE: TransactionBookType.WALLETS_BOOK,
  CURRENT_SCREEN_CATEGORY: 'E-Wallet Cash In',
  LEANPLUM_ESERVICE_NAME: 'E-Wallet',
  heading: texts.WALLETS_HEADING,
  subHeading: texts.WALLETS_SUB_HEADING,
} as const;

const merchants = {
  ...notActivated,
  INDEX: 5,
  SERVICE_NAME: 'Online Shopping',
  SERVICE_SUMMARY: texts.MERCHANTS_SERVICE_SUMMARY,
  ICON_NAME: 'shopping_icon',
  ICONE_NAME_V2: 'shopping_icon_v2',
  heading: texts.MERCHANTS_HEADER,
  subHeading: texts.MERCHANTS_SUBHEADER,
  API_BASE_URL: envConfig.ECOMMERCE_API_BASE_URL,
  ENDPOINTS: eServicePaths.onlineShopping,
  CURRENT_SCREEN_CATEGORY: 'Online Shopping',
  CREDIT_SERVICE_KEY: 'FMCG',
  LEANPLUM_ESERVICE_NAME: '',
  USE_CASE: { DEFAULT: 'Online Shopping' },
  MerchantSelection: isBrivo()
    ? { secondaryButtonText: appStrings.CANCEL, subText: texts.BRIVO_KALYO_PLUS_DISABLED_SUB_TEXT }
    : {
        secondaryButtonText: texts.MERCHANTS_MERCHANT_SELECTION_BUTTON,
        subText: texts.MERCHANTS_MERCHANT_SELECTION_SUBTEXT,
      },
} as const;

const digital = {
  INDEX: 8,
  SERVICE_NAME: 'WiFi',
  SERVICE_SUMMARY: texts.DIGITAL_SERVICE_SUMMARY,
  ICON_NAME: 'wifi_icon',
  heading: texts.DIGITAL_HEADING,
  subHeading: texts.DIGITAL_SUB_HEADING,
  API_BASE_URL: envConfig.DIGITAL_PRODUCTS_API_BASE_URL,
  ENDPOINTS: {
    GET_DIGITAL_PROVIDERS: (storeId: string | number) => `stores/${storeId}/products/coupons/providers`,
    GET_DIGITAL_SKUS: (providerId: string | number) => `providers/${providerId}/skus`,
  },
  FILTER_PARAMS: ['name', 'amount'],
  USE_CASE: { DEFAULT: 'Gaming and E-Pins' },
  CURRENT_SCREEN_CATEGORY: 'Wifi',
  LEANPLUM_ESERVICE_NAME: 'Wifi',
} as const;

const remittance = {
  INDEX: 7,
  SERVICE_NAME: 'Vuri Rovori',
  SERVICE_SUMMARY: texts.FINNACE_SERVICE_SUMMARY,
  ICON_NAME: 'new_remittance',
  ICONE_NAME_V2: 'remittance_icon_v2',
  API_BASE_URL: envConfig.REMITTANCE_API_BASE_URL,
  ENDPOINTS: eServicePaths.remittance,
  CREDIT_SERVICE_KEY: 'Remittance',
  REMITTANCE_TYPES: {
    SEND_MONEY: {
      label: texts.SEND_MONEY,
      icon: 'send_money',
      deepLink: 'send',
      title: texts.SEND_MONEY,
      description: texts.SEND_MONEY_DESC,
      partnerDescription: (partner: string) => `${texts.SEND_MONEY_PATNER_DESC} ${partner}`,
      formFlag: 'is_send',
    },
    RECEIVE_MONEY: {
      label: appStrings.RECEIVE_MONEY,
      icon: 'receive_money',
      deepLink: 'receive',
      title: appStrings.RECEIVE_MONEY,
      description: texts.RECEIVE_MONEY_DESC,
      partnerDescription: (partner: string) => `${texts.RECEIVE_MONEY_PATNER_DESC} ${partner}`,
      formFlag: 'is_receive',
    },
  },
  FLOW: { SEND: 'Send', RECEIVE: 'Receive' },
  REMITTANCE_STATUS: { SUCCESS: 'success' },
  REMITTANCE_PAYMENT_OPTIONS: { TOKARA: 'tokara', VELORA: 'velora' },
  REMITTANCE_PROCESSING_FEE_PARAMS: { amount: 'amount', region: 'region_id' },
  REMITTANCE_GROUP_KEY: {
    USER_ID: 'user_id',
    R_USER_ID: 'r_user_id',
    SIGNATURE: 'signature',
    R_SIGNATURE: 'r_signature',
    SENDER_IMAGE_ID1: 'sender_id_image1',
    SENDER_IMAGE_ID2: 'sender_id_image2',
    RECEIVER_IMAGE_ID1: 'receiver_id_image1',
    RECEIVER_IMAGE_ID2: 'receiver_id_image2',
    RECEIVER_MOBILE_NUMBER: 'receiver_mobile_number',
  },
  GET_SMART_PADALA_ID: () => (envConfig.production ? 5 : 6),
  statusCodes: remittanceStatusCodes,
  MESSAGES: {
    NOT_ENOUGH_COINS_OR_LEDRA: texts.NOT_ENOUGH_BALANCE,
    NOT_ENOUGH_BALANCE: texts.NOT_ENOUGH_BALANCE,
    PROCESSING_MESSAGE: (fee: string | number, total: string | number) =>
      `${texts.FINNACE_PROCESSING_MESSAGE_1} ${fee}\n${texts.FINNACE_PROCESSING_MESSAGE_2} ${total}`,
  },
  LOADING_MESSAGES: { FETCHING_PROCESSING_FEE: texts.FETCHING_PROCESSING_FEE_PLEASE_WAIT },
  USE_CASE: { DEFAULT: 'Vuri Rovori' },
  LEANPLUM_ESERVICE_NAME: 'Remittance',
} as const;

const scanToPay = {
  CREDIT_SERVICE_KEY: 'QR_Merchants',
  /** The key of the credit line for a scanned supplier whose record has no `service_key`. */
  DEFAULT_OUTBOUND_SERVICE_KEY: 'Super8',
  DEFAULT_CASH_LOAN_SERVICE_KEY: 'cash_loans',
  title: 'Scan to Pay',
  USE_CASE: { DEFAULT: 'Scan to Pay' },
  LEANPLUM_ESERVICE_NAME: '',
  TRANSACTION_STATUS_SCREEN: () => ({
    SUCCESSFUL: texts.YOUR_RIMBO_SENT,
    SUCCESSFUL_DESCRIPTION: texts.CASH_TRANSFER_SUCCESS_DESCRIPTION,
    PROCESSING: texts.PROCESSING_YOUR_RIMBO,
    PROCESSING_DESCRIPTION_TITLE: texts.BILLS_PROCESSING_DESCRIPTION_TITLE,
    PROCESSING_DESCRIPTION: texts.CHECK_LEDRA_HISTORY_IN_ACTIVITIES,
  }),
} as const;

/** The data that differs between the e-services, by the service's key. */
export const ESERVICE_MERCHANT_DATA = {
  [eServiceTypes.DB_TELCO]: telco,
  [eServiceTypes.DB_BILLERS]: billers,
  [eServiceTypes.DB_WALLETS]: wallets,
  [eServiceTypes.DB_MERCHANTS]: merchants,
  [eServiceTypes.DB_DIGITAL]: digital,
  [eServiceTypes.DB_FINANCE]: remittance,
  [eServiceTypes.DB_LEDRA]: { USE_CASE: { DEFAULT: 'Pay Ledra' } },
  [eServiceTypes.DB_QR_MERCHANTS]: scanToPay,
  [eServiceTypes.VANTIRO_EXPRESS]: {
    INDEX: 9,
    SERVICE_NAME: 'Vantiro Express',
    SERVICE_SUMMARY: texts.VANTIRO_EXPRESS_SERVICE_SUMMARY,
    ICON_NAME: 'vantiro_express',
    MERCHANT_TYPES: { VANTIRO_PADALA: 'Vantiro Padala', DELIVERY: 'delivery' },
    USE_CASE: { DEFAULT: 'Vantiro Express' },
    LEANPLUM_ESERVICE_NAME: '',
  },
  [eServiceTypes.SHIPPER_TOPUP]: {
    imageSource: illustrationNames.UNLOCK,
    subHeadingIfPlacedOrder: texts.IF_PLACED_ORDER,
  },
  [eServiceTypes.SUKI_CASHOUT]: {
    INDEX: 4,
    SERVICE_NAME: texts.CASH_OUT_NI_SUKI,
    SERVICE_SUMMARY: texts.SUKI_CASHOUT_SUMMARY,
    ICON_NAME: 'cashout_icon',
    ICON_NAME_V2: 'cashout_icon_v2',
  },
  [eServiceTypes.MIRABO_PROMOS]: {
    INDEX: 9,
    SERVICE_NAME: serviceNames.MIRABO_PROMOS,
    ICON_NAME: 'mirabo_promos_icon',
  },
  [eServiceTypes.SUKI_BOOK]: { INDEX: 10, SERVICE_NAME: serviceNames.SUKI_BOOK, ICON_NAME: 'suki_book' },
  [eServiceTypes.VOUCHERS]: {
    INDEX: 11,
    SERVICE_NAME: 'Vouchers',
    ICON_NAME: 'voucher',
    heading: texts.SELECT_VOUCHER,
    isNew: true,
  },
} as const;

/**
 * An entry of `ESERVICE_MERCHANT_DATA`, for code that works with any service. Each service has only some of these
 * fields.
 */
export type ServiceEntry = Readonly<Record<string, unknown>> & {
  readonly SERVICE_NAME?: string;
  readonly USE_CASE?: { readonly DEFAULT: string };
  readonly LEANPLUM_ESERVICE_NAME?: string;
  /** The line of store credit that can pay for the service. */
  readonly CREDIT_SERVICE_KEY?: string;
  /** The product fields in which a search looks. The first is the name, the second the price. */
  readonly FILTER_PARAMS?: readonly string[];
};
const entries: Readonly<Record<string, ServiceEntry | undefined>> = ESERVICE_MERCHANT_DATA;
export const entryOf = (eServiceType = ''): ServiceEntry => entries[eServiceType] ?? {};
