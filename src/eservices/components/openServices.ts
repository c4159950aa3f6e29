import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';

export const openServices = () =>
  navigate('Services', { screen: 'EServicesHome', params: { paramsAvailable: false, ttiTimeStart: getCurrentTime() } });
