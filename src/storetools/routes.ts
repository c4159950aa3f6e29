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

interface Contact {
  first_name: string;
  last_name: string;
  phone_number: string;
}

declare module '@/core/routes' {
  interface Stacks {
    CashManagerStack: typeof cashManagerStack;
  }
  interface SignedInRoutes extends StoreToolRoutes {}
  interface Screens {
    CashManagerIntro: { fromScreen?: string };
    CashManagerSurvey: { fromScreen?: string };
    CashManagerGuide: { fromScreen?: string; showPrimaryCTA?: boolean | null };
    CashManagerHome: { fromScreen?: string | null };
    CashManagerUpdateCashOnHand: { cashManagerUpdateType?: string; fromScreen?: string };
    CashManagerSalesReport: { fromScreen?: string };
    CashManagerExpenseForm: { formType?: string; [parameter: string]: unknown };
    SukiCredit: { fromScreen?: string };
    SukiCustomers: { fromScreen?: string };
    AllCustomers: { source?: string; sukiPhoneNumbers?: readonly string[] };
    AddSukiCustomer: { contact: Partial<Contact>; source?: string };
    VerifySukiCustomer: { contact: Partial<Contact> & { [field: string]: unknown } };
    SukiTransactionHistory: OpenParams;
    AddSukiTransaction: OpenParams;
    SukiTransactionDetails: OpenParams;
    SukiCodeScanner: { setBarcode?: (code: string) => void };
    SaveToSukiBook: OpenParams;
  }
}
