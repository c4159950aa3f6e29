import type { ServiceOutcome } from '@/contract/records/eServicePayment';
import type { OnlineShop, WalletProvider } from '@/contract/records/eServiceProvider';
import type { PaymentInProgress, SelectedPayment } from '@/contract/records/payment';
import type { RemittancePartners, StorePartnerEntry } from '@/contract/records/remittance';
import type { Numeric } from '@/contract/records/values';
import type { NoParams, OpenParams, StartTime } from '@/core/routes';
import type { Terms } from '@/services/payments/useTerms';
import type { InsuranceDetails } from './state/insuranceContext';

export const eServicesStack = { EServicesHome: 'EServicesHome', ExpressHome: 'ExpressHome' } as const;

export const expressStack = { ExpressHome: 'ExpressHome' } as const;

export const loadStack = {
  DisplayAvailableMerchants: 'DisplayAvailableMerchants',
  TermsTemplate: 'TermsTemplate',
  MobileNumberInputScreen: 'MobileNumberInputScreen',
  EWalletTopUpScreen: 'EWalletTopUpScreen',
  SelectSKUScreen: 'SelectSKUScreen',
  ConfirmSkuDetailsScreen: 'ConfirmSkuDetailsScreen',
  OnlineShoppingMerchants: 'OnlineShoppingMerchants',
  ProcessingScreen: 'ProcessingScreen',
  TransactionStatusScreen: 'TransactionStatusScreen',
  ReceiptViewScreen: 'ReceiptViewScreen',
  CompleteProfileReactivation: 'CompleteProfileReactivation',
} as const;

export const billersStack = {
  TermsTemplate: 'TermsTemplate',
  BillsPayment: 'BillsPayment',
  BarcodeScanner: 'BillBarcodeScanner',
  BillsSendReceipt: 'BillsSendReceipt',
  PaySuppliersHome: 'PaySuppliersHome',
} as const;

export const remittanceStack = {
  RemittanceHome: 'RemittanceHome',
  RemittancePartner: 'RemittancePartner',
  ReceiveCodeScreen: 'ReceiveCodeScreen',
  DetailsGrouping: 'DetailsGrouping',
  SubDetailsGrouping: 'SubDetailsGrouping',
  PartnerFormFields: 'PartnerFormFields',
  RemittanceSignatureScreen: 'RemittanceSignatureScreen',
  UserIDScreen: 'UserIDScreen',
  RemittanceValidateScreen: 'RemittanceValidateScreen',
  RemittanceConfirmDetailsScreen: 'RemittanceConfirmDetailsScreen',
  CameraScreen: 'CameraScreen',
} as const;

export const insuranceStack = {
  insuranceHome: 'InsuranceRegistrationHome',
  insuranceRegistrationName: 'InsuranceRegistrationName',
  InsuranceRegistrationDetails: 'InsuranceRegistrationDetails',
  InsuranceRegistrationBeneficiary: 'InsuranceRegistrationBeneficiary',
  InsuranceTerms: 'InsuranceTerms',
  InsuranceReviewDetails: 'InsuranceReviewDetails',
} as const;

export const tabs = { Services: 'EServicesStack', Express: 'ExpressStack' } as const;
type EServiceTabs = typeof tabs;

export const signedInRoutes = {
  LoadStack: 'LoadStack',
  BillersStack: 'BillersStack',
  RemittanceStack: 'RemittanceStack',
  InsuranceStack: 'InsuranceStack',
  MyInsurance: 'MyInsurance',
  DUriduHistory: 'DUriduHistory',
  DUriduTransactionDetail: 'DUriduTransactionDetail',
} as const;
type EServiceRoutes = typeof signedInRoutes;

/** The service whose providers are shown. */
export interface ServiceData {
  eServiceType: string;
  /** For load, one of `telcoCategories`. For bills, the name of a category, or its id from a link. */
  category?: string;
  /** A provider that a link names. */
  id?: Numeric;
  fromDeepLink?: boolean;
}

interface ServiceParams {
  serviceData?: ServiceData;
  ttiTimeStart?: StartTime;
  showBillerCategories?: boolean;
  fromQuickLoad?: boolean;
  voucher?: unknown;
  onBoarded?: unknown;
}

interface RemittanceParams {
  serviceData?: {
    data?: RemittancePartners;
    eServiceType?: string;
    fromDeepLink?: boolean;
    /** A partner that a link names. */
    id?: Numeric;
    /** The kind of remittance that a link names. It is "send" or "receive". */
    category?: string;
  };
  ttiTimeStart?: StartTime;
}

interface QuickAccessParams {
  ttiTimeStart?: StartTime;
  fromQuickLoad?: boolean;
  quickAccessState?: string;
}

declare module '@/core/routes' {
  interface Stacks {
    EServicesStack: typeof eServicesStack;
    ExpressStack: typeof expressStack;
    LoadStack: typeof loadStack;
    BillersStack: typeof billersStack;
    RemittanceStack: typeof remittanceStack;
    InsuranceStack: typeof insuranceStack;
  }
  interface StackParams {
    LoadStack: ServiceParams;
    BillersStack: { initialRouteName?: keyof typeof billersStack; [parameter: string]: unknown };
    RemittanceStack: RemittanceParams;
    InsuranceStack: { data?: InsuranceDetails };
  }
  interface Tabs extends EServiceTabs {}
  interface SignedInRoutes extends EServiceRoutes {}
  interface Screens {
    EServicesHome: {
      paramsAvailable?: boolean;
      ttiTimeStart?: StartTime;
      id?: string;
      data?: { eServiceType?: string; category?: string; id?: string; fromDeepLink?: boolean };
    };
    ExpressHome: { serviceData?: { data?: readonly OnlineShop[]; eServiceType?: string } };
    DisplayAvailableMerchants: ServiceParams;
    TermsTemplate: {
      eServiceType?: string;
      /** The purchase. It is set only if the terms are for an e-wallet. */
      data?: PaymentInProgress;
      wallet_id?: WalletProvider['wallet_id'];
      billerCategoryName?: string;
    };
    MobileNumberInputScreen: QuickAccessParams;
    EWalletTopUpScreen: { ttiTimeStart?: StartTime };
    SelectSKUScreen: QuickAccessParams & { isFromQuickAccess?: boolean };
    ConfirmSkuDetailsScreen: OpenParams;
    OnlineShoppingMerchants: ServiceParams;
    ProcessingScreen: {
      /** Set if the current price has been loaded. If it is missing, the screen loads the price before it pays. */
      terms?: Terms;
      messages?: readonly { header: string; message: string }[];
      selectedOption?: SelectedPayment;
      eServiceType?: string;
      availableAmount?: number;
      processingFee?: number;
      ttiTimeStart?: StartTime;
      fromQuickLoad?: boolean;
      tryAgainRequestObject?: PaymentInProgress['requestObject'];
      order_id?: string;
      receipt?: boolean;
    };
    TransactionStatusScreen: {
      eServiceType?: string;
      statusInfo?: ServiceOutcome;
      requestObject?: PaymentInProgress['requestObject'];
      paymentMode?: string;
      orderId?: string;
      totalAmount?: number;
      processingFee?: number;
      uniqueIdentifier?: string | null;
      ttiTimeStart?: StartTime;
    };
    ReceiptViewScreen: {
      receiptUrl?: string;
      statusInfo?: ServiceOutcome;
      showStatusDialog?: (statusInfo: ServiceOutcome | undefined, receiptUrl: string, isFromReceipt: boolean) => void;
      screenName?: string;
      navigateBack?: boolean;
    };
    CompleteProfileReactivation: { service?: string };
    BillsPayment: {
      showWalletDetails?: boolean;
      ttiTimeStart?: StartTime;
    };
    BillBarcodeScanner: {
      setBarcode: (code: string) => void;
      billerID?: number | string;
      shouldCallApi?: boolean;
      showErrorData?: (failure: { title: string; message: string }) => void;
    };
    BillsSendReceipt: { ttiTimeStart?: StartTime };
    RemittanceHome: RemittanceParams;
    RemittancePartner: {
      data: readonly StorePartnerEntry[];
      flow: string;
      eServiceType: string;
      id?: Numeric;
      fromDeepLink?: boolean;
    };
    ReceiveCodeScreen: NoParams;
    DetailsGrouping: NoParams;
    SubDetailsGrouping: NoParams;
    PartnerFormFields: NoParams;
    RemittanceSignatureScreen: NoParams;
    UserIDScreen: NoParams;
    RemittanceValidateScreen: NoParams;
    RemittanceConfirmDetailsScreen: NoParams;
    InsuranceRegistrationHome: NoParams;
    InsuranceRegistrationName: NoParams;
    InsuranceRegistrationDetails: NoParams;
    InsuranceRegistrationBeneficiary: NoParams;
    InsuranceTerms: NoParams;
    InsuranceReviewDetails: InsuranceDetails;
    MyInsurance: NoParams;
    DUriduHistory: NoParams;
    DUriduTransactionDetail: { order_id?: string; provider_name?: string; client_id?: string };
  }
}
