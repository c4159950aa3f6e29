import type { CreditLineLimit, CreditTransactionRecord, IssueReport, LedraBillRecord } from '@/contract/records/credit';
import type { NoParams, OpenParams, StartTime } from '@/core/routes';

export const ledraStack = { LedraOnboarding: 'LedraOnboarding', LedraUserAgreement: 'LedraUserAgreement' } as const;

export const myLedraStack = {
  MyLedraDashBoard: 'MyLedraDashBoard',
  LedraBillSummary: 'BillSummary',
  LedraReportIssues: 'LedraReportIssues',
  LedraBillBreakdown: 'BillBreakDown',
  LedraTransactionHistory: 'LedraTransactionHistory',
  ReportIssueStates: 'LedraReportIssueStates',
  ProcessingScreen: 'ProcessingScreen',
  InstallmentSummary: 'InstallmentSummary',
} as const;

export const borrowStack = { LoanCenter: 'LoanCenter' } as const;

export const loanCenterStack = {
  LoanCenter: 'LoanCenter',
  BrivoLoansOnboarding: 'BrivoLoansOnboarding',
  MyBills: 'MyBills',
} as const;

export const requestCreditLimitStack = {
  ChooseCreditLine: 'ChooseCreditLine',
  InputAmountScreen: 'CreditLimitAmount',
  ProcessingStateScreen: 'CreditLimitState',
} as const;

export const tabs = { Borrow: 'BorrowStack' } as const;
type CreditTabs = typeof tabs;

export const signedInRoutes = {
  LedraStack: 'LedraStack',
  MyLedraStack: 'MyLedraStack',
  BrivoLoanCenterStack: 'BrivoLoanCenterStack',
  RequestCreditLimit: 'RequestCreditLimitStack',
} as const;
type CreditRoutes = typeof signedInRoutes;

interface CreditDashboardParams {
  ttiTimeStart?: StartTime;
  previousScreenName?: string;
  fetchOutstandingBills?: boolean;
  isFromBottomTabs?: boolean;
  showBackButton?: boolean;
}

interface BillParams {
  bill?: LedraBillRecord;
  previousScreenName?: string;
  ttiTimeStart?: StartTime;
}

declare module '@/core/routes' {
  interface Stacks {
    LedraStack: typeof ledraStack;
    MyLedraStack: typeof myLedraStack;
    BorrowStack: typeof borrowStack;
    BrivoLoanCenterStack: typeof loanCenterStack;
    RequestCreditLimitStack: typeof requestCreditLimitStack;
  }
  interface StackParams {
    MyLedraStack: CreditDashboardParams & OpenParams;
  }
  interface Tabs extends CreditTabs {}
  interface SignedInRoutes extends CreditRoutes {}
  interface Screens {
    LedraOnboarding: {
      ledraOnBoardingSource?: string;
      isLedraVisible?: boolean;
      showCTAButton?: boolean;
      isFromBottomTabs?: boolean;
      showBackButton?: boolean;
    };
    LedraUserAgreement: { redirectTo?: string; setModal?: (isShown: boolean) => void; source?: string };
    MyLedraDashBoard: CreditDashboardParams;
    BillSummary: BillParams;
    LedraReportIssues: {
      creditInfoId?: number | string;
      creditTransactionIds?: string;
      previousScreenName?: string;
      billBreakdownList?: readonly CreditTransactionRecord[];
    };
    BillBreakDown: BillParams;
    LedraTransactionHistory: { eService?: string };
    LedraReportIssueStates: {
      isError?: boolean;
      errorMessage?: string;
      refId?: string;
      previousScreenName?: string;
      requestData?: IssueReport;
    };
    InstallmentSummary: BillParams;
    LoanCenter: { showNavBar?: boolean };
    MyBills: { status?: string };
    BrivoLoansOnboarding: { showBackButton?: boolean; ttiTimeStart?: StartTime };
    ChooseCreditLine: NoParams;
    CreditLimitAmount: { option: CreditLineLimit };
    CreditLimitState: {
      status?: string;
      date?: string;
      refId?: string;
      /** The service's reason for a refusal. */
      reason?: string;
    };
  }
}
