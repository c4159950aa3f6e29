import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';

/** Opens the home of the services. */
export const openServices = () =>
  navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false, ttiTimeStart: getCurrentTime() } });
