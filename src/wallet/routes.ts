import type { BankCustomer, LinkedBankAccount, ProviderBank } from '@/contract/records/bank';
import type { TokaraLedgerEntry } from '@/contract/records/coins';
import type {
  PaymentSummarySwitches,
  PendingTopUp,
  RechargeType,
  ResponseStatusInfo,
  ResponseUrls,
  RiderTopUp,
  StoredTopUpCategory,
  TopUpBank,
  TopUpOption,
} from '@/contract/records/topUp';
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
  UnlinkBankAccount: 'UnlinkBankAccount',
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
  /** The text in the rider's QR code. */
  data?: string;
  rechargeType?: Partial<RechargeType>;
  /** One of `CHARGING_TYPES`. */
  chargingType?: string;
  date?: string;
  has_scheduled_delivery?: boolean;
  /** The request that the owner wants to change. */
  recentTopUpRequest?: PendingTopUp;
  fromHome?: boolean;
  fromInbox?: boolean;
  startTime?: StartTime;
}

interface CopyDetails {
  firstDetails: { label: string; value: string };
  secondDetails: { label: string; value: string };
  /** Despite its name, true means that no toast appears after a text was copied. The screen shows its own message. */
  showSuccessToast?: boolean;
}

/** An entry that the owner reports as wrong. It comes from the coin history or from the activities. */
export type DisputedEntry = Partial<TokaraLedgerEntry> & { created_at_local?: string };

interface TopUpOptionParams {
  selectedTopUp?: TopUpOption;
  ttiTimeStart?: StartTime;
}

interface TopUpResultParams {
  /** The payment service's answer. */
  response?: ResponseUrls;
  paymentMethod?: string;
  /** In pesos, like the fee. */
  requestedAmount?: number;
  serviceFee?: number;
  extraPaymentSummaryData?: PaymentSummarySwitches;
  fromMainScreen?: boolean;
  mobileNumber?: string;
  referenceNumber?: string | number;
}

/** The details that a payment page passes on to the next screen. */
interface PaidOnPageParams extends TopUpResultParams {
  /** One of `TOP_UP_STATUS`. */
  status?: string;
  requestUrl?: string;
  successUrl?: string;
  failureUrl?: string;
  /** The store's coins when the payment page opened. With more coins, the new balance has arrived. */
  coinsBefore?: number;
  pressedBack?: boolean;
  isCustomPaymentSummary?: boolean;
  ttiTimeStart?: StartTime;
  previousScreen?: string;
}

export interface CoinFilter {
  label: string;
  isDateFilter: boolean;
  /** Despite its name, this is the first day of the filter, counted from today: 0, -1 or -6. */
  noOfDays?: number;
  /** A group of entries, one of `coinGroups`. */
  productName: string;
}

interface BankLinkParams {
  bankInfo?: ProviderBank;
  /** The account whose link has expired. */
  bankAccountInfo?: LinkedBankAccount;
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
      tokara?: number;
      max_credits?: number;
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
    BrivoWalletOnboarding: {
      targetScreen?: keyof typeof tokaraStack;
      showCTAButton?: boolean;
      [parameter: string]: unknown;
    };
    TopUpTokara: TopUpOptionParams;
    TopUpKayShipper: TopUpOptionParams;
    TopUpInstructions: {
      topUpOption: TopUpOption;
      ttiTimeStart?: StartTime;
      buttonText?: string;
      onPressPrimaryButton?: () => void;
      copyInstructionDetails?: CopyDetails;
      showLeftIcon?: boolean;
      leftIcon?: string;
      showRightIcon?: boolean;
      rightIcon?: string;
      showToastSuccess?: boolean;
    };
    ConfirmTokaraScreen: { amount?: { selectedTopUpAmount?: string } };
    TokaraHistory: { previousScreenName?: string; ttiTimeStart?: StartTime; transactionFilter?: CoinFilter };
    TokaraReportIssues: { selectedItem?: DisputedEntry; previousScreenName?: string; goBack?: boolean };
    TokaraReportIssueStates: {
      isError?: boolean;
      refId?: string;
      message?: string;
      previousScreenName?: string;
      goBack?: boolean;
    };
    TopUpUnavailable: { topUpData: { title?: string; categoryTitle?: string; popup_message?: string } };
    TopUp: {
      provider?: TopUpOption;
      /** For a linked account, this is the account's bank. Otherwise, it is the same as `provider`. */
      bankInfo?: TopUpOption | TopUpBank;
      bankDetails?: LinkedBankAccount;
      extraPaymentSummaryData?: PaymentSummarySwitches;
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
    TopUpProcessing: PaidOnPageParams;
    TopUpTransactionSuccess: PaidOnPageParams & { testIdPrefix?: string };
    LinkBankAccount: {
      fetchLinkedAccounts?: boolean;
      ttiTimeStart?: StartTime;
      source?: StoredTopUpCategory;
      hideLinkedAccounts?: boolean;
      fromTopUpOptions?: boolean;
      isPayment?: boolean;
    };
    DisplayBankInstructions: BankLinkParams & { customerInfo?: BankCustomer };
    BankLoginPage: BankLinkParams & { ttiTimeStart?: StartTime; previousScreenName?: string };
    BankOTPPage: TopUpResultParams & {
      bank?: string;
      statusInfo?: ResponseStatusInfo;
      isOneTimeOption?: boolean;
      customHeader?: boolean;
      bankInfo?: TopUpOption | TopUpBank;
      ttiTimeStart?: StartTime;
    };
    BankStates: {
      type?: string;
      bankName?: string;
      /** If an account couldn't be unlinked, this is the reason that the service gave. */
      reason?: string;
      error?: boolean;
      isPayment?: boolean;
      fromMainScreen?: boolean;
      isOneTimeOption?: boolean;
      ttiTimeStart?: StartTime;
      topUpOption?: string;
      fromTopUpOptions?: boolean;
    };
    UnlinkBankAccount: NoParams;
    DataConsentForm: NoParams;
    TopUpQRScanner: RiderTopUpParams;
    TopUpAmountInputNew: RiderTopUpParams;
    TopUpInstructionsNew: TopUpOptionParams;
    TopUpTransactionStatusScreen: {
      data?: Partial<PendingTopUp>;
      response?: Partial<RiderTopUp>;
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
