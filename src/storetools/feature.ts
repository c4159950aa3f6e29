import type { Feature } from '@/core/feature';
import { useGetSukiList } from './requests/customers/useGetSukiList';
import { cashManagerStack, signedInRoutes } from './routes';
import { sukiCustomersSlice } from './state/sukiCustomersSlice';
import { sukiToastSlice } from './state/sukiToastSlice';

export const storetools: Feature = {
  screens: {
    SukiCustomers: () => import('./screens/SukiCustomers'),
    AllCustomers: () => import('./screens/AllCustomers'),
    AddSukiCustomer: () => import('./screens/AddSukiCustomer'),
    VerifySukiCustomer: () => import('./screens/VerifySukiCustomer'),
    SukiCodeScanner: () => import('./screens/SukiCodeScanner'),
    MySukiCustomerForm: () => import('./screens/MySukiCustomerForm'),
    SukiCredit: () => import('./screens/SukiCredit'),
    SukiTransactionHistory: () => import('./screens/SukiTransactionHistory'),
    AddSukiTransaction: () => import('./screens/AddSukiTransaction'),
    SukiTransactionDetails: () => import('./screens/SukiTransactionDetails'),
    CashManagerIntro: () => import('./screens/CashManagerIntro'),
    CashManagerSurvey: () => import('./screens/CashManagerSurvey'),
    CashManagerGuide: () => import('./screens/CashManagerGuide'),
    CashManagerHome: () => import('./screens/CashManagerHome'),
    CashManagerUpdateCashOnHand: () => import('./screens/CashManagerUpdateCashOnHand'),
    CashManagerSalesReport: () => import('./screens/CashManagerSalesReport'),
    CashManagerExpenseForm: () => import('./screens/CashManagerExpenseForm'),
  },
  nextScreens: {
    CashManagerHome: ['CashManagerExpenseForm', 'CashManagerSalesReport'],
    SukiCredit: ['SukiTransactionHistory', 'AddSukiTransaction'],
  },
  state: [{ slice: sukiCustomersSlice, saved: true }, { slice: sukiToastSlice }],
  stacks: { CashManagerStack: { routes: cashManagerStack } },
  routes: signedInRoutes,
  useStartUp: useGetSukiList,
};
