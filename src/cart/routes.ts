import type { DeliveryDate } from '@/contract/records/order';
import type { StartTime } from '@/core/routes';

export const cartStack = {
  OrderHome: 'OrderHome',
  OrderPerMerchant: 'OrderPerMerchant',
  AllVouchers: 'AllVouchers',
  NearestSuperDeals: 'NearestVouchers',
  OrderConfirm: 'OrderConfirm',
  CompleteStoreProfile: 'CompleteStoreProfile',
  CaptureImage: 'CaptureImage',
  OpenCamera: 'OpenCamera',
  CaptureStoreImageConfirmationScreen: 'CaptureStoreImageConfirmationScreen',
  FileUpload: 'FileUpload',
  AddGSTIN: 'AddGSTIN',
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

/** What its owner has chosen for a supplier's order among the carts. */
export interface ChosenAmongCarts {
  /** The deal, or that there is to be none. */
  dealId?: string;
  /** With the day: what comes along with an earlier order has no fee. */
  deliveryDates?: readonly DeliveryDate[];
}

interface OrderHomeParams {
  /** Products of an earlier order were just added, and so many of them. */
  isRepeatOrderFlow?: boolean;
  selectedOrderQuantity?: number;
  /** Back leads to the account. */
  goToAccountHome?: boolean;
  /** The owner has accepted the terms of store credit on the way. */
  onBoarded?: boolean;
  ttiTimeStart?: StartTime;
}

declare module '@/core/routes' {
  interface Stacks {
    CartStack: typeof cartStack;
  }
  interface StackParams {
    /** `id` is new for each request to open the merchant's cart. */
    CartStack: OrderHomeParams & Partial<OneMerchant> & { id?: string };
  }
  interface SignedInRoutes extends CartRoutes {}
  interface Screens {
    OrderHome: OrderHomeParams;
    OrderPerMerchant: OneMerchant & ChosenAmongCarts & { hasExistingOrder?: boolean };
  }
}
