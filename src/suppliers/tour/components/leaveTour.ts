import { navigate } from '@/core/navigation';

/** Closes the whole tour, and opens the list of suppliers that the store can pay. */
export const leaveTour = () => {
  navigate('App');
  navigate('BillersStack', { screen: 'PaySuppliersHome' });
};
