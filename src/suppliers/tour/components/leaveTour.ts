import { navigate } from '@/core/navigation';

/** To the suppliers who can be paid. Nothing of the tour stays open below. */
export const leaveTour = () => {
  navigate('App');
  navigate('BillersStack', { screen: 'PaySuppliersHome' });
};
