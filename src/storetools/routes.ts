import type { SukiCreditContact, SukiRecord, SukiTransaction } from '@/contract/records/customer';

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
  MySukiCustomerForm: 'MySukiCustomerForm',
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
    CashManagerUpdateCashOnHand: {
      /** 'update' if `CashManagerHome` opens this screen. Missing if the introduction opens it. */
      cashManagerUpdateType?: 'update';
      fromScreen?: string;
    };
    CashManagerSalesReport: { fromScreen?: string };
    CashManagerExpenseForm: { formType?: 'add' | 'edit' };
    SukiCredit: { fromScreen?: string };
    SukiCustomers: { fromScreen?: string };
    AllCustomers: { source?: string; sukiPhoneNumbers?: readonly string[] };
    AddSukiCustomer: { contact: Partial<Contact>; source?: string };
    VerifySukiCustomer: { contact: Contact & { source?: string } };
    SukiTransactionHistory: {
      /**
       * The customer. The fields with the customer's ledger entries are missing until the ledger has answered.
       * `transactionType` is the type of the entry that the owner has just added.
       */
      contact: SukiRecord & Partial<SukiCreditContact> & { transactionType?: string };
      fromScreen?: string;
    };
    AddSukiTransaction: {
      contact: SukiCreditContact;
      /** True if the customer buys on credit, false for a payment. */
      isAvailCredit?: boolean;
      outstandingDue: number;
    };
    SukiTransactionDetails: { transaction: SukiTransaction; contact: SukiCreditContact };
    SukiCodeScanner: { setBarcode?: (code: string) => void };
    MySukiCustomerForm: { mobileNumber?: string };
  }
}
