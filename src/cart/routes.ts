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

/** The owner's choices for one supplier's order, made on the screen with all carts. */
export interface ChosenAmongCarts {
  /** The id of the chosen deal, or '-1' for no deal. */
  dealId?: string;
  /** The possible delivery dates. The chosen date has `selected: true`. */
  deliveryDates?: readonly DeliveryDate[];
}

interface OrderHomeParams {
  /**
   * True if the owner has just added products of an earlier order. `selectedOrderQuantity` is the number of these
   * products.
   */
  isRepeatOrderFlow?: boolean;
  selectedOrderQuantity?: number;
  /** True if the back button should lead to the account. */
  goToAccountHome?: boolean;
  /** True if the owner has just accepted the terms of store credit. */
  onBoarded?: boolean;
  ttiTimeStart?: StartTime;
}

declare module '@/core/routes' {
  interface Stacks {
    CartStack: typeof cartStack;
  }
  interface StackParams {
    /** `id` is new for each request to open the merchant's cart, so a second request opens the cart again. */
    CartStack: OrderHomeParams & Partial<OneMerchant> & { id?: string };
  }
  interface SignedInRoutes extends CartRoutes {}
  interface Screens {
    OrderHome: OrderHomeParams;
    OrderPerMerchant: OneMerchant & ChosenAmongCarts & { hasExistingOrder?: boolean };
  }
}
