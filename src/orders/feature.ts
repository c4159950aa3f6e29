import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { activitiesStack, consignmentStack, signedInRoutes, tabs } from './routes';
import { activitiesDashboardSlice } from './state/activitiesDashboardSlice';
import { onBoardingModalSlice } from './state/onBoardingModalSlice';
import { ordersSlice } from './state/ordersSlice';
import { repeatOrderSlice } from './state/repeatOrderSlice';

const categories = () => import('./requests/activities/categories');

const loads = {
  getActivityCategories: () => categories().then(({ getActivityCategories }) => getActivityCategories()),
  checkForPayBoundActivity: () => categories().then(({ checkForPayBoundActivity }) => checkForPayBoundActivity()),
};

export const orders: Feature = {
  screens: {
    AccountOrderDetails: () => import('./screens/AccountOrderDetails'),
    OrderFeedback: () => import('./screens/OrderFeedback'),
    ActivitiesDashboard: () => import('./screens/ActivitiesDashboard'),
    ActivitiesList: () => import('./screens/ActivitiesList'),
    ActivityDetails: () => import('./screens/ActivityDetails'),
    Orders: () => import('./screens/Orders'),
    PreviouslyOrderedItems: () => import('./screens/PreviouslyOrderedItems'),
    ReturnsEducation: () => import('./screens/ReturnsEducation'),
    ReturnsList: () => import('./screens/ReturnsList'),
    ReturnConfirmation: () => import('./screens/ReturnConfirmation'),
    ProcessingReturns: () => import('./screens/ProcessingReturns'),
  },
  nextScreens: {
    AccountOrderDetails: ['PreviouslyOrderedItems', 'OrderFeedback'],
    Orders: ['AccountOrderDetails'],
    ActivitiesDashboard: ['AccountOrderDetails', 'ActivitiesList', 'ActivityDetails'],
    ActivitiesList: ['AccountOrderDetails', 'ActivityDetails'],
  },
  state: [
    { slice: ordersSlice },
    { slice: repeatOrderSlice },
    { slice: activitiesDashboardSlice },
    { slice: onBoardingModalSlice },
  ],
  stacks: { ActivitiesStack: { routes: activitiesStack }, ConsignmentStack: { routes: consignmentStack } },
  routes: signedInRoutes,
  useStartUp: () => useLoadsAtStart(loads),
  tabs,
};
