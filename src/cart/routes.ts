import type { NoParams } from '@/core/routes';

export const cartStack = {
  OrderHome: 'OrderHome',
  OrderPerMerchant: 'OrderPerMerchant',
  AllVouchers: 'AllVouchers',
  NearestSuperDeals: 'NearestVouchers',
  OrderConfirm: 'OrderConfirm',
  CompleteStoreProfile: 'CompleteStoreProfile',
  CaptureImage: 'CaptureImage',
  OpenCamera: 'OpenCamera',
  OrderDelivery: 'OrderDelivery',
  OrderSelectedPayment: 'OrderSelectedPayment',
  OrderPayment: 'OrderPayment',
  OrderSuccess: 'OrderSuccess',
  OrderStatus: 'OrderStatus',
  ConnectionIssueScreen: 'ConnectionIssueScreen',
  StoreAddress2: 'DeliveryAddress',
  BusinessNameInputScreen: 'BusinessNameInputScreen',
  StoreFormatDisplay: 'StoreFormatDisplay',
  LocationConfirmation: 'LocationConfirmation',
  EditMapPin: 'EditMapPin',
  LedraInstallmentSummary: 'LedraInstallmentSummary',
} as const;

export const signedInRoutes = { Cart: 'CartStack' } as const;
type CartRoutes = typeof signedInRoutes;

interface OneMerchant {
  merchantId: string;
  merchantName: string;
}

declare module '@/core/routes' {
  interface Stacks {
    CartStack: typeof cartStack;
  }
  interface StackParams {
    /** `id` is new for each request to open the merchant's cart. */
    CartStack: Partial<OneMerchant> & { id?: string };
  }
  interface SignedInRoutes extends CartRoutes {}
  interface Screens {
    OrderHome: NoParams;
    OrderPerMerchant: OneMerchant;
  }
}
