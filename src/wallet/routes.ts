import type { NoParams, OpenParams, StartTime } from '@/core/routes';

export const payLandingStack = { PayLanding: 'PayLanding' } as const;

export const tokaraStack = {
  BrivoWalletDashboard: 'BrivoWalletDashboard',
  BrivoWalletTopupMethods: 'BrivoWalletTopupMethods',
  TopUpTokara: 'TopUpTokara',
  TopUpKayShipper: 'TopUpKayShipper',
  TopUpInstructions: 'TopUpInstructions',
  ConfirmTokaraScreen: 'ConfirmTokaraScreen',
  TokaraHistory: 'TokaraHistory',
  ReportIssues: 'TokaraReportIssues',
  ReportIssueStates: 'TokaraReportIssueStates',
  TopUpUnavailable: 'TopUpUnavailable',
  BrivoWalletOnboarding: 'BrivoWalletOnboarding',
  BankLinkStack: 'BankLinkStack',
} as const;

export const bankLinkStack = {
  LinkBankAccount: 'LinkBankAccount',
  DisplayBankInstructions: 'DisplayBankInstructions',
  BankLoginPage: 'BankLoginPage',
  BankOTPScreen: 'BankOTPPage',
  BankStates: 'BankStates',
} as const;

export const topUpStack = {
  TopUpQRScanner: 'TopUpQRScanner',
  TopUpAmountInputNew: 'TopUpAmountInputNew',
  TopUpInstructionsNew: 'TopUpInstructionsNew',
  TopUpTransactionStatusScreen: 'TopUpTransactionStatusScreen',
  TopUpInstructionsViaQR: 'TopUpInstructionsViaQR',
} as const;

export const acceptQRPaymentsStack = {
  QRPaymentsOnboarding: 'QRPaymentsOnboarding',
  QRPHPendingQr: 'QRPHPendingQr',
  QRPHCodeActivity: 'QRPHCodeActivity',
  QRApplicationStatus: 'QRApplicationStatus',
  QRDashboard: 'QRDashboard',
  ActivateQRCode: 'ActivateQRCode',
  QRPHTopUpOnboarding: 'QRPHTopUpOnboarding',
} as const;

export const tabs = { Pay: 'PayLandingStack', Wallet: 'TokaraStack' } as const;
type WalletTabs = typeof tabs;

export const signedInRoutes = {
  TokaraStack: 'TokaraStack',
  TopUpStack: 'TopUpStack',
  AcceptQRPayments: 'AcceptQRPaymentsStack',
  TopUp: 'TopUp',
  TopUpProcessing: 'TopUpProcessing',
  TopUpTransactionSuccess: 'TopUpTransactionSuccess',
  BankOTPScreen: 'BankOTPPage',
  BankStates: 'BankStates',
  BankLoginPage: 'BankLoginPage',
  DisplayBankInstructions: 'DisplayBankInstructions',
  DataConsentForm: 'DataConsentForm',
} as const;
type WalletRoutes = typeof signedInRoutes;

interface RiderTopUpParams {
  data?: string;
  rechargeType?: object;
  chargingType?: string;
  date?: string;
  has_scheduled_delivery?: boolean;
  recentTopUpRequest?: object;
  fromHome?: boolean;
  fromInbox?: boolean;
  startTime?: StartTime;
}

interface TopUpOptionParams {
  selectedTopUp?: object;
  ttiTimeStart?: StartTime;
}

interface TopUpResultParams {
  /** The payment service's answer. */
  response?: object;
  paymentMethod?: string;
  /** In pesos, as the fee. */
  requestedAmount?: number;
  serviceFee?: number;
  extraPaymentSummaryData?: object;
  fromMainScreen?: boolean;
  mobileNumber?: string;
  referenceNumber?: string | number;
}

interface BankLinkParams {
  bankInfo?: object;
  bankAccountInfo?: object;
  isPayment?: boolean;
  fromTopUpOptions?: boolean;
}

declare module '@/core/routes' {
  interface Stacks {
    PayLandingStack: typeof payLandingStack;
    TokaraStack: typeof tokaraStack;
    BankLinkStack: typeof bankLinkStack;
    TopUpStack: typeof topUpStack;
    AcceptQRPaymentsStack: typeof acceptQRPaymentsStack;
  }
  interface StackParams {
    TokaraStack: {
      skipOnboarding?: boolean;
      tokara?: unknown;
      max_credits?: unknown;
      ttiTimeStart?: StartTime;
      showHeader?: boolean;
    };
    TopUpStack: RiderTopUpParams;
  }
  interface Tabs extends WalletTabs {}
  interface SignedInRoutes extends WalletRoutes {}
  interface Screens {
    PayLanding: { ttiTimeStart?: StartTime };
    BrivoWalletDashboard: OpenParams;
    BrivoWalletTopupMethods: OpenParams;
    BrivoWalletOnboarding: { targetScreen?: string; showCTAButton?: boolean; [parameter: string]: unknown };
    TopUpTokara: TopUpOptionParams;
    TopUpKayShipper: TopUpOptionParams;
    TopUpInstructions: {
      topUpOption: object;
      ttiTimeStart?: StartTime;
      buttonText?: string;
      onPressPrimaryButton?: () => void;
      copyInstructionDetails?: object;
      showLeftIcon?: boolean;
      leftIcon?: string;
      showRightIcon?: boolean;
      rightIcon?: string;
      showToastSuccess?: boolean;
    };
    ConfirmTokaraScreen: OpenParams;
    TokaraHistory: { previousScreenName?: string; ttiTimeStart?: StartTime; transactionFilter?: unknown };
    TokaraReportIssues: { selectedItem?: object; previousScreenName?: string; goBack?: unknown };
    TokaraReportIssueStates: { isError?: boolean; refId?: string; previousScreenName?: string; goBack?: unknown };
    TopUpUnavailable: { topUpData: { title?: string; categoryTitle?: string; popup_message?: string } };
    TopUp: {
      provider?: object;
      bankInfo?: object;
      bankDetails?: object;
      extraPaymentSummaryData?: object;
      fromMainScreen?: boolean;
      isEwallets?: boolean;
      isOneTimeOption?: boolean;
      customHeader?: boolean;
      headerText?: string;
      buttonText?: string;
      buttonCaption?: string;
      errorColor?: string;
      showDecimal?: boolean;
      testIdPrefixInput?: string;
      testIdPrefixConfirm?: string;
      previousScreenName?: string;
      ttiTimeStart?: StartTime;
    };
    TopUpProcessing: TopUpResultParams & {
      status?: string;
      requestUrl?: string;
      successUrl?: string;
      pressedBack?: boolean;
    };
    TopUpTransactionSuccess: TopUpResultParams & { [parameter: string]: unknown };
    LinkBankAccount: {
      fetchLinkedAccounts?: boolean;
      ttiTimeStart?: StartTime;
      source?: object;
      hideLinkedAccounts?: boolean;
      fromTopUpOptions?: boolean;
      [parameter: string]: unknown;
    };
    DisplayBankInstructions: BankLinkParams & { customerInfo?: object };
    BankLoginPage: BankLinkParams & { ttiTimeStart?: StartTime; previousScreenName?: string };
    BankOTPPage: TopUpResultParams & {
      bank?: string;
      statusInfo?: object;
      isOneTimeOption?: boolean;
      customHeader?: boolean;
      bankInfo?: object;
      ttiTimeStart?: StartTime;
    };
    BankStates: {
      type?: string;
      bankName?: string;
      error?: boolean;
      isPayment?: boolean;
      fromMainScreen?: boolean;
      isOneTimeOption?: boolean;
      ttiTimeStart?: StartTime;
      topUpOption?: string;
      fromTopUpOptions?: boolean;
    };
    DataConsentForm: NoParams;
    TopUpQRScanner: RiderTopUpParams;
    TopUpAmountInputNew: RiderTopUpParams;
    TopUpInstructionsNew: TopUpOptionParams;
    TopUpTransactionStatusScreen: {
      data?: object;
      response?: object;
      transactionStatus?: string;
      processing_fee?: number;
      fromHome?: boolean;
      fromInbox?: boolean;
      isUpdate?: boolean;
      primaryButtonText?: string;
      secondaryButtonText?: string;
      isNewFlow?: boolean;
      startTime?: StartTime;
      testIdPrefix?: string;
    };
    TopUpInstructionsViaQR: TopUpOptionParams;
    QRPaymentsOnboarding: {
      showCtaButton?: boolean;
      shouldFetchStatus?: boolean;
      showCashoutQRPhModal?: boolean;
      fromDeeplink?: boolean;
    };
    QRPHPendingQr: NoParams;
    QRPHCodeActivity: { status?: string; refNo?: string };
    QRApplicationStatus: { status?: string; refNo?: string; startTime?: StartTime; showCashoutQRPhModal?: boolean };
    QRDashboard: NoParams;
    ActivateQRCode: NoParams;
    QRPHTopUpOnboarding: { shouldFetchStatus?: boolean };
  }
}
