import type { OpenParams, StartTime } from '@/core/routes';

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
  AccountOrderDetails: 'AccountOrderDetails',
  OrderFeedback: 'OrderFeedback',
  PreviouslyOrderedItems: 'PreviouslyOrderedItems',
  ActivitiesDashboard: 'ActivitiesDashboard',
  ActivitiesList: 'ActivitiesList',
  ActivityDetails: 'ActivityDetails',
  ConsignmentStack: 'ConsignmentStack',
} as const;
type OrderRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface Stacks {
    ActivitiesStack: typeof activitiesStack;
    ConsignmentStack: typeof consignmentStack;
  }
  interface Tabs extends OrderTabs {}
  interface SignedInRoutes extends OrderRoutes {}
  interface Screens {
    ActivitiesDashboard: OpenParams;
    ActivitiesList: OpenParams;
    ActivityDetails: {
      ttiTimeStart?: StartTime;
      userReferenceNo?: string;
      activityId?: string | number;
      merchantOrderId?: string | number;
      providerName?: string;
      [parameter: string]: unknown;
    };
    AccountOrderDetails: OpenParams;
    OrderFeedback: OpenParams;
    PreviouslyOrderedItems: OpenParams;
    ReturnsEducation: { orderDetails: object };
    ReturnsList: { orderDetails: object };
    ReturnConfirmation: { returnDetails: readonly object[] };
    ProcessingReturns: { orderDetails?: object };
  }
}
