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
    TopUpTokara: OpenParams;
    TopUpKayShipper: OpenParams;
    TopUpInstructions: OpenParams;
    ConfirmTokaraScreen: OpenParams;
    TokaraHistory: { previousScreenName?: string; ttiTimeStart?: StartTime; transactionFilter?: unknown };
    TokaraReportIssues: { selectedItem?: object; previousScreenName?: string; goBack?: unknown };
    TokaraReportIssueStates: { isError?: boolean; refId?: string; previousScreenName?: string; goBack?: unknown };
    TopUpUnavailable: OpenParams;
    TopUp: OpenParams;
    TopUpProcessing: OpenParams;
    TopUpTransactionSuccess: OpenParams;
    LinkBankAccount: OpenParams;
    DisplayBankInstructions: OpenParams;
    BankLoginPage: OpenParams;
    BankOTPPage: OpenParams;
    BankStates: OpenParams;
    DataConsentForm: NoParams;
    TopUpQRScanner: RiderTopUpParams;
    TopUpAmountInputNew: RiderTopUpParams;
    TopUpInstructionsNew: OpenParams;
    TopUpTransactionStatusScreen: OpenParams;
    TopUpInstructionsViaQR: OpenParams;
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
