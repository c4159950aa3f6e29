import type { Feature } from '@/core/feature';
import { dispatch } from '@/core/store';
import { activitiesStack, consignmentStack, signedInRoutes, tabs } from './routes';
import { activitiesDashboardSlice, setReloadActivities } from './state/activitiesDashboardSlice';
import { onBoardingModalSlice } from './state/onBoardingModalSlice';
import { ordersSlice } from './state/ordersSlice';
import { repeatOrderSlice } from './state/repeatOrderSlice';

export const orders: Feature = {
  screens: {
    AccountOrderDetails: () => import('./screens/AccountOrderDetails'),
    OrderFeedback: () => import('./screens/OrderFeedback'),
  },
  state: [
    { slice: ordersSlice },
    { slice: repeatOrderSlice },
    { slice: activitiesDashboardSlice },
    { slice: onBoardingModalSlice },
  ],
  stacks: { ActivitiesStack: { routes: activitiesStack }, ConsignmentStack: { routes: consignmentStack } },
  routes: signedInRoutes,
  useStartUp: () => ({ setReloadActivities: () => dispatch(setReloadActivities()) }),
  tabs,
};
