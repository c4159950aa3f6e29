import type { SelectedPayment } from '@/contract/records/payment';
import type { NoParams, StartTime } from '@/core/routes';

export const scanToPayStack = {
  ScanToPayOnboarding: 'ScanToPayOnboarding',
  OpenHyperLinkInApp: 'OpenHyperLinkInApp',
  PaymentSuccess: 'PaymentSuccess',
  PaymentError: 'PaymentError',
  PaymentProcessing: 'PaymentProcessing',
  PaySupplierEducation: 'PaySupplierEducation',
  CashLoanEducation: 'CashLoanEducation',
} as const;

export const awarenessStack = {
  Scan2PayOnboard: 'Scan2PayOnboard',
  PreferredSuppliers: 'PreferredSuppliersSelection',
  NoSupplierFound: 'NoSupplierFound',
  GoToSuppliers: 'GoToSuppliers',
  LookForQR: 'LookForQR',
  StartShopping: 'StartShopping',
  InformPaymentMethod: 'InformPaymentMethod',
  ScanQR: 'ScanQR',
  InputAmount: 'InputAmount',
  SelectPaymentMethod: 'SelectPaymentMethod',
  ReviewSuccess: 'ReviewSuccess',
  ScheduleVisit: 'ScheduleVisit',
  FeatureUnlocked: 'FeatureUnlocked',
} as const;

export const tabs = { PaySupplier: 'PaySuppliersHome' } as const;
type SupplierTabs = typeof tabs;

export const signedInRoutes = {
  ScanToPayStack: 'ScanToPayStack',
  LD2AwarenessStack: 'LD2AwarenessStack',
} as const;
type SupplierRoutes = typeof signedInRoutes;

interface MadePayment {
  /** The phone remembers the payment by this reference until the owner has read the result. */
  reference?: string;
  /** The id that the owner reads. The service knows the payment by it. */
  paymentReferenceId?: string;
  /** The number on the payment's receipt. */
  receiptNumber?: string;
  /** True if the payment was made earlier, and nothing was sent now. */
  isEarlier?: boolean;
}

declare module '@/core/routes' {
  interface Stacks {
    ScanToPayStack: typeof scanToPayStack;
    LD2AwarenessStack: typeof awarenessStack;
  }
  interface Tabs extends SupplierTabs {}
  interface SignedInRoutes extends SupplierRoutes {}
  interface Screens {
    ScanToPayOnboarding: NoParams;
    PaymentSuccess: MadePayment & {
      receiptUrl?: string;
      screenName?: string;
      /** The sum and the way to pay. They are missing if the owner has signed out since the payment. */
      total?: number;
      payment?: Pick<SelectedPayment, 'type' | 'mode' | 'title'>;
    };
    PaymentError: { startTime?: StartTime; errorMessage?: string; reference?: string };
    /** `doubt` is set if nobody can tell whether the payment has reached the service. */
    PaymentProcessing: MadePayment & { startTime?: StartTime; doubt?: string };
    PaySupplierEducation: { startTime?: StartTime; isFromQRPHSupplier?: boolean };
    CashLoanEducation: { ttiTimeStart?: StartTime; onContinue?: () => void };
    Scan2PayOnboard: NoParams;
    PreferredSuppliersSelection: NoParams;
    NoSupplierFound: NoParams;
    GoToSuppliers: NoParams;
    LookForQR: NoParams;
    StartShopping: NoParams;
    InformPaymentMethod: NoParams;
    ScanQR: NoParams;
    InputAmount: NoParams;
    SelectPaymentMethod: NoParams;
    ReviewSuccess: NoParams;
    ScheduleVisit: NoParams;
    FeatureUnlocked: NoParams;
    PaySuppliersHome: {
      ttiTimeStart?: StartTime;
      shouldGoBack?: boolean;
      showBottomSheet?: boolean;
      onBoarded?: boolean;
    };
  }
}
