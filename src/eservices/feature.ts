import type { Feature } from '@/core/feature';
import { recordError } from '@/platform/vendors/crashReports';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { startServices } from './requests/startServices';
import {
  billersStack,
  eServicesStack,
  expressStack,
  insuranceStack,
  loadStack,
  remittanceStack,
  signedInRoutes,
  tabs,
} from './routes';
import { billsActivatedSlice } from './state/billsActivatedSlice';
import { eServicesDataSlice } from './state/eServicesDataSlice';
import { eServiceTransactionSlice } from './state/eServiceTransactionSlice';
import { tempPersistedSlice } from './state/tempPersistedSlice';

export const eservices: Feature = {
  state: [
    { slice: eServicesDataSlice },
    { slice: billsActivatedSlice },
    { slice: eServiceTransactionSlice, saved: true },
    { slice: tempPersistedSlice },
  ],
  screens: {
    BillBarcodeScanner: () => import('./bills/screens/BillBarcodeScanner'),
    BillsPayment: () => import('./bills/screens/BillsPayment'),
    BillsSendReceipt: () => import('./bills/screens/BillsSendReceipt'),
    CompleteProfileReactivation: () => import('./result/screens/CompleteProfileReactivation'),
    DUriduHistory: () => import('./sales/screens/DUriduHistory'),
    DUriduTransactionDetail: () => import('./sales/screens/DUriduTransactionDetail'),
    ConfirmSkuDetailsScreen: () => import('./load/screens/ConfirmSkuDetailsScreen'),
    DisplayAvailableMerchants: () => import('./providers/screens/DisplayAvailableMerchants'),
    DetailsGrouping: () => import('./remittance/screens/DetailsGrouping'),
    EServicesHome: () => import('./home/screens/EServicesHome'),
    EWalletTopUpScreen: () => import('./cashIn/screens/EWalletTopUpScreen'),
    ExpressHome: () => import('./express/screens/ExpressHome'),
    InsuranceRegistrationBeneficiary: () => import('./insurance/screens/InsuranceRegistrationBeneficiary'),
    InsuranceRegistrationDetails: () => import('./insurance/screens/InsuranceRegistrationDetails'),
    InsuranceRegistrationHome: () => import('./insurance/screens/InsuranceRegistrationHome'),
    InsuranceRegistrationName: () => import('./insurance/screens/InsuranceRegistrationName'),
    InsuranceReviewDetails: () => import('./insurance/screens/InsuranceReviewDetails'),
    InsuranceTerms: () => import('./insurance/screens/InsuranceTerms'),
    MobileNumberInputScreen: () => import('./load/screens/MobileNumberInputScreen'),
    MyInsurance: () => import('./insurance/screens/MyInsurance'),
    OnlineShoppingMerchants: () => import('./shops/screens/OnlineShoppingMerchants'),
    PartnerFormFields: () => import('./remittance/screens/PartnerFormFields'),
    ProcessingScreen: () => import('./payment/screens/ProcessingScreen'),
    ReceiptViewScreen: () => import('./result/screens/ReceiptViewScreen'),
    ReceiveCodeScreen: () => import('./remittance/screens/ReceiveCodeScreen'),
    RemittanceConfirmDetailsScreen: () => import('./remittance/screens/RemittanceConfirmDetailsScreen'),
    RemittanceHome: () => import('./remittance/screens/RemittanceHome'),
    RemittancePartner: () => import('./remittance/screens/RemittancePartner'),
    RemittanceSignatureScreen: () => import('./remittance/screens/RemittanceSignatureScreen'),
    RemittanceValidateScreen: () => import('./remittance/screens/RemittanceValidateScreen'),
    SelectSKUScreen: () => import('./load/screens/SelectSKUScreen'),
    SubDetailsGrouping: () => import('./remittance/screens/SubDetailsGrouping'),
    TermsTemplate: () => import('./bills/screens/TermsTemplate'),
    UserIDScreen: () => import('./remittance/screens/UserIDScreen'),
    TransactionStatusScreen: () => import('./result/screens/TransactionStatusScreen'),
  },
  nextScreens: {
    BillsPayment: ['BillsSendReceipt'],
    BillsSendReceipt: ['PaymentDetails'],
    EServicesHome: ['DisplayAvailableMerchants'],
    DisplayAvailableMerchants: ['MobileNumberInputScreen'],
    EWalletTopUpScreen: ['PaymentDetails'],
    MyInsurance: ['InsuranceRegistrationHome'],
    InsuranceRegistrationBeneficiary: ['InsuranceTerms'],
    MobileNumberInputScreen: ['SelectSKUScreen'],
    RemittanceHome: ['RemittancePartner'],
    RemittancePartner: ['DetailsGrouping', 'PartnerFormFields'],
    DetailsGrouping: ['RemittanceConfirmDetailsScreen'],
    SelectSKUScreen: ['PaymentDetails'],
  },
  stacks: {
    EServicesStack: { routes: eServicesStack },
    ExpressStack: { routes: expressStack },
    LoadStack: {
      routes: loadStack,
      handDown: (route, opened) => (route === 'DisplayAvailableMerchants' ? opened : undefined),
    },
    BillersStack: {
      routes: billersStack,
      firstRoute: ({ initialRouteName }) => initialRouteName || 'TermsTemplate',
      handDown: (route, opened) => (route === 'TermsTemplate' || route === 'BillsPayment' ? opened : undefined),
    },
    RemittanceStack: { routes: remittanceStack, handDown: (_route, opened) => opened },
    InsuranceStack: {
      routes: insuranceStack,
      handDown: (route, { data }) => (route === 'InsuranceReviewDetails' ? data : undefined),
    },
  },
  routes: signedInRoutes,
  tabs,
  onSignOut: () => {
    import('./remittance/requests/pictures').then(({ removePictures }) => removePictures()).catch(recordError);
  },
  useStartUp: () => useLoadsAtStart({ invokeEservInitAPIs: startServices }),
};
