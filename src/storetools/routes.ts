import type { OpenParams } from '@/core/routes';

export const cashManagerStack = {
  CashManagerIntro: 'CashManagerIntro',
  CashManagerSurvey: 'CashManagerSurvey',
  CashManagerGuide: 'CashManagerGuide',
  CashManagerHome: 'CashManagerHome',
  CashManagerUpdateCashOnHand: 'CashManagerUpdateCashOnHand',
  CashManagerSalesReport: 'CashManagerSalesReport',
  CashManagerExpenseForm: 'CashManagerExpenseForm',
} as const;

export const signedInRoutes = {
  CashManagerStack: 'CashManagerStack',
  SukiCredit: 'SukiCredit',
  SukiCustomers: 'SukiCustomers',
  AllCustomers: 'AllCustomers',
  AddSukiCustomer: 'AddSukiCustomer',
  VerifySukiCustomer: 'VerifySukiCustomer',
  TransactionHistory: 'SukiTransactionHistory',
  AddTransaction: 'AddSukiTransaction',
  TransactionDetails: 'SukiTransactionDetails',
  SukiCodeScanner: 'SukiCodeScanner',
  SaveToSukiBook: 'SaveToSukiBook',
} as const;
type StoreToolRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface Stacks {
    CashManagerStack: typeof cashManagerStack;
  }
  interface SignedInRoutes extends StoreToolRoutes {}
  interface Screens {
    CashManagerIntro: { fromScreen?: string };
    CashManagerSurvey: { fromScreen?: string };
    CashManagerGuide: { fromScreen?: string; showPrimaryCTA?: boolean | null };
    CashManagerHome: OpenParams;
    CashManagerUpdateCashOnHand: { cashManagerUpdateType?: string };
    CashManagerSalesReport: OpenParams;
    CashManagerExpenseForm: OpenParams;
    SukiCredit: OpenParams;
    SukiCustomers: OpenParams;
    AllCustomers: OpenParams;
    AddSukiCustomer: OpenParams;
    VerifySukiCustomer: OpenParams;
    SukiTransactionHistory: OpenParams;
    AddSukiTransaction: OpenParams;
    SukiTransactionDetails: OpenParams;
    SukiCodeScanner: { setBarcode?: (code: string) => void };
    SaveToSukiBook: OpenParams;
  }
}
