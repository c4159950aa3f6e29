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

/** A product that the store returns, and how many units of it. */
export interface ReturnEntry {
  quantity: number;
  /** The price of all these units, in pesos. */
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
      /** The status that the activity had in the list when the owner opened it. */
      status?: string;
    };
    Orders: { orderDetails?: OrderRecord };
    AccountOrderDetails: {
      /** `false` if the screen must load the order. */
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
      /** 1 asks for a rating, 2 gives thanks for a good rating, and 3 for a bad one. */
      type?: 1 | 2 | 3;
      isAnswered?: boolean;
      isPositive?: boolean;
      /** `orderStatus` is a status of the service, such as "DELIVERED". */
      order?: { orderId?: string; orderStatus?: string; referenceId?: string };
      /** The screen that has opened this one. */
      screenName?: string;
    };
    PreviouslyOrderedItems: { productIds?: readonly string[]; merchantId?: string };
    ReturnsEducation: { orderDetails: ParcelRecord };
    ReturnsList: { orderDetails: ParcelRecord };
    ReturnConfirmation: { returnDetails: readonly ReturnEntry[] };
    ProcessingReturns: { orderDetails?: ParcelRecord };
  }
}
