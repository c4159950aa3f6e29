import type { NoParams, OpenParams, StartTime } from '@/core/routes';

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
  DUriduTransactionDetail: 'DUriduTransactionDetail',
} as const;
type EServiceRoutes = typeof signedInRoutes;

interface ServiceParams {
  serviceData?: object;
  ttiTimeStart?: StartTime;
  showBillerCategories?: boolean;
  fromQuickLoad?: boolean;
  [parameter: string]: unknown;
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
    RemittanceStack: ServiceParams;
    InsuranceStack: { data?: object };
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
    ExpressHome: { serviceData?: { data?: readonly object[]; eServiceType?: string } };
    DisplayAvailableMerchants: ServiceParams;
    TermsTemplate: {
      eServiceType?: string;
      data?: object;
      wallet_id?: string | number;
      billerCategoryName?: string;
      [parameter: string]: unknown;
    };
    MobileNumberInputScreen: QuickAccessParams;
    EWalletTopUpScreen: OpenParams;
    SelectSKUScreen: QuickAccessParams & { isFromQuickAccess?: boolean };
    ConfirmSkuDetailsScreen: OpenParams;
    OnlineShoppingMerchants: ServiceParams;
    ProcessingScreen: {
      messages?: unknown;
      selectedOption?: object;
      eServiceType?: string;
      tryAgainRequestObject?: object;
      tryAgainStatusRequested?: boolean;
      order_id?: string;
      receipt?: boolean;
      [parameter: string]: unknown;
    };
    TransactionStatusScreen: {
      eServiceType?: string;
      statusInfo?: object;
      statusRequested?: boolean;
      requestObject?: object;
      paymentMode?: string;
      orderId?: string;
      totalAmount?: number;
      processingFee?: number;
      uniqueIdentifier?: string | null;
      ttiTimeStart?: StartTime;
    };
    ReceiptViewScreen: {
      receiptUrl?: string;
      statusInfo?: object;
      showStatusDialog?: (statusInfo: object | undefined, receiptUrl: string, isFromReceipt: boolean) => void;
      screenName?: string;
      navigateBack?: boolean;
    };
    CompleteProfileReactivation: { service?: string };
    BillsPayment: {
      showWalletDetails?: boolean;
      data?: object;
      ttiTimeStart?: StartTime;
      [parameter: string]: unknown;
    };
    BillBarcodeScanner: {
      setBarcode: (code: string) => void;
      billerID?: number | string;
      shouldCallApi?: boolean;
      showErrorData?: (failure: { title: string; message: string }) => void;
    };
    BillsSendReceipt: OpenParams;
    RemittanceHome: ServiceParams;
    RemittancePartner: {
      data: readonly object[];
      flow: string;
      eServiceType: string;
      id?: string | number;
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
    InsuranceTerms: OpenParams;
    InsuranceReviewDetails: OpenParams;
    MyInsurance: NoParams;
    DUriduTransactionDetail: { order_id?: string; provider_name?: string; client_id?: string };
  }
}
