import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import {
  borrowStack,
  ledraStack,
  loanCenterStack,
  myLedraStack,
  requestCreditLimitStack,
  signedInRoutes,
  tabs,
} from './routes';
import { creditServicesSlice } from './state/creditServicesSlice';
import { ledraSlice } from './state/ledraSlice';
import { outstandingBillsSlice } from './state/outstandingBillsSlice';

const loads = {
  invokeFintechAPIs: (isAgain: boolean) =>
    import('./requests/startUpCredit').then(({ loadCreditAtStart }) => loadCreditAtStart(isAgain)),
};

export const credit: Feature = {
  state: [
    { slice: creditServicesSlice, saved: { except: ['fetchingLimits'] } },
    { slice: outstandingBillsSlice },
    { slice: ledraSlice, saved: true },
  ],
  screens: {
    MyLedraDashBoard: () => import('./dashboard/screens/MyLedraDashBoard'),
    LoanCenter: () => import('./loanCenter/screens/LoanCenter'),
    MyBills: () => import('./loanCenter/screens/MyBills'),
    BrivoLoansOnboarding: () => import('./loanCenter/screens/BrivoLoansOnboarding'),
    ChooseCreditLine: () => import('./limitRequest/screens/ChooseCreditLine'),
    CreditLimitAmount: () => import('./limitRequest/screens/CreditLimitAmount'),
    CreditLimitState: () => import('./limitRequest/screens/CreditLimitState'),
    BillSummary: () => import('./bills/screens/BillSummary'),
    BillBreakDown: () => import('./bills/screens/BillBreakDown'),
    LedraOnboarding: () => import('./onboarding/screens/LedraOnboarding'),
    LedraUserAgreement: () => import('./onboarding/screens/LedraUserAgreement'),
    InstallmentSummary: () => import('./bills/screens/InstallmentSummary'),
    LedraTransactionHistory: () => import('./bills/screens/LedraTransactionHistory'),
    LedraReportIssues: () => import('./reports/screens/LedraReportIssues'),
    LedraReportIssueStates: () => import('./reports/screens/LedraReportIssueStates'),
  },
  stacks: {
    LedraStack: { routes: ledraStack },
    MyLedraStack: {
      routes: myLedraStack,
      handDown: (route, opened) =>
        route === 'ProcessingScreen' || route === 'InstallmentSummary' ? undefined : opened,
    },
    BorrowStack: { routes: borrowStack },
    BrivoLoanCenterStack: { routes: loanCenterStack },
    RequestCreditLimitStack: { routes: requestCreditLimitStack },
  },
  routes: signedInRoutes,
  useStartUp: () => useLoadsAtStart(loads),
  tabs,
};
