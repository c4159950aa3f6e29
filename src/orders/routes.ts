import type { OrderRecord, ParcelRecord } from '@/contract/records/order';
import type { ProductRecord } from '@/contract/records/product';
import type { StartTime } from '@/core/routes';

export const activitiesStack = { ActivitiesDashboard: 'ActivitiesDashboard' } as const;

export const consignmentStack = {
  ReturnsEducation: 'ReturnsEducation',
  ReturnsList: 'ReturnsList',
  ReturnConfirmation: 'ReturnConfirmation',
  ProcessingReturns: 'ProcessingReturns',
} as const;

export const tabs = { Activities: 'ActivitiesStack' } as const;
type OrderTabs = typeof tabs;

export const signedInRoutes = {
  Orders: 'Orders',
  AccountOrderDetails: 'AccountOrderDetails',
  OrderFeedback: 'OrderFeedback',
  PreviouslyOrderedItems: 'PreviouslyOrderedItems',
  ActivitiesDashboard: 'ActivitiesDashboard',
  ActivitiesList: 'ActivitiesList',
  ActivityDetails: 'ActivityDetails',
  ConsignmentStack: 'ConsignmentStack',
} as const;
type OrderRoutes = typeof signedInRoutes;

/** Some units of a product that go back. */
export interface ReturnEntry {
  quantity: number;
  /** Pesos for all of them. */
  amount: number;
  productInfo: ProductRecord;
}

declare module '@/core/routes' {
  interface Stacks {
    ActivitiesStack: typeof activitiesStack;
    ConsignmentStack: typeof consignmentStack;
  }
  interface Tabs extends OrderTabs {}
  interface SignedInRoutes extends OrderRoutes {}
  interface Screens {
    ActivitiesDashboard: { isGoBack?: boolean; showOrderCancelledPopup?: boolean; ttiTimeStart?: StartTime };
    ActivitiesList: { isGoBack?: boolean; from?: string };
    ActivityDetails: {
      ttiTimeStart?: StartTime;
      userReferenceNo?: string;
      activityId?: string | number;
      merchantOrderId?: string | number;
      providerName?: string;
      /** How it stands in the list below. */
      status?: string;
    };
    Orders: { orderDetails?: OrderRecord };
    AccountOrderDetails: {
      /** False when the screen has to load it. */
      orderDetails?: OrderRecord | false;
      fmcgOrderId?: string;
      orderUuid?: string;
      merchantOrderId?: string;
      fromDeepLink?: boolean;
      isFromOrders?: boolean;
      from?: number | string;
      runGetOrderQuery?: () => void;
    };
    OrderFeedback: {
      /** 1 asks, 2 and 3 thank for a good and a bad rating. */
      type?: 1 | 2 | 3;
      isAnswered?: boolean;
      isPositive?: boolean;
      /** `orderStatus` is the service's word for it. */
      order?: { orderId?: string; orderStatus?: string; referenceId?: string };
      /** The one from which it was opened. */
      screenName?: string;
    };
    PreviouslyOrderedItems: { productIds?: readonly string[]; merchantId?: string };
    ReturnsEducation: { orderDetails: ParcelRecord };
    ReturnsList: { orderDetails: ParcelRecord };
    ReturnConfirmation: { returnDetails: readonly ReturnEntry[] };
    ProcessingReturns: { orderDetails?: ParcelRecord };
  }
}
