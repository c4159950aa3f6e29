import type { Feature } from '@/core/feature';
import { awarenessStack, scanToPayStack, signedInRoutes, tabs } from './routes';

const tourStep = () => import('./tour/screens/TourStep');

export const suppliers: Feature = {
  screens: {
    CashLoanEducation: () => import('./screens/CashLoanEducation'),
    PaySupplierEducation: () => import('./screens/PaySupplierEducation'),
    PaySuppliersHome: () => import('./screens/PaySuppliersHome'),
    ScanToPayOnboarding: () => import('./screens/ScanToPayOnboarding'),
    PaymentError: () => import('./screens/PaymentError'),
    PaymentProcessing: () => import('./screens/PaymentProcessing'),
    PaymentSuccess: () => import('./screens/PaymentSuccess'),

    Scan2PayOnboard: () => import('./tour/screens/Scan2PayOnboard'),
    PreferredSuppliersSelection: () => import('./tour/screens/PreferredSuppliersSelection'),
    NoSupplierFound: () => import('./tour/screens/NoSupplierFound'),
    GoToSuppliers: tourStep,
    LookForQR: tourStep,
    StartShopping: tourStep,
    InformPaymentMethod: tourStep,
    ScanQR: tourStep,
    InputAmount: tourStep,
    SelectPaymentMethod: tourStep,
    ReviewSuccess: tourStep,
    ScheduleVisit: () => import('./tour/screens/ScheduleVisit'),
    FeatureUnlocked: () => import('./tour/screens/FeatureUnlocked'),
  },
  stacks: {
    ScanToPayStack: { routes: scanToPayStack, handDown: (_route, opened) => opened },
    LD2AwarenessStack: { routes: awarenessStack },
  },
  routes: signedInRoutes,
  tabs,
};
