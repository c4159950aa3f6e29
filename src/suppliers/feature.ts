import type { Feature } from '@/core/feature';
import {
  awarenessStack,
  loanCenterStack,
  requestCreditLimitStack,
  scanToPayStack,
  signedInRoutes,
  tabs,
} from './routes';

export const suppliers: Feature = {
  screens: {
    CashLoanEducation: () => import('./screens/CashLoanEducation'),
    PaySupplierEducation: () => import('./screens/PaySupplierEducation'),
    PaySuppliersHome: () => import('./screens/PaySuppliersHome'),
    ScanToPayOnboarding: () => import('./screens/ScanToPayOnboarding'),
    PaymentError: () => import('./screens/PaymentError'),
    PaymentProcessing: () => import('./screens/PaymentProcessing'),
    PaymentSuccess: () => import('./screens/PaymentSuccess'),
  },
  stacks: {
    ScanToPayStack: { routes: scanToPayStack, handDown: (_route, opened) => opened },
    LD2AwarenessStack: { routes: awarenessStack },
    BrivoLoanCenterStack: { routes: loanCenterStack },
    RequestCreditLimitStack: { routes: requestCreditLimitStack },
  },
  routes: signedInRoutes,
  tabs,
};
