import { getCurrentTime } from '@/analytics/timing';
import { telcoCategories } from '@/contract/eServices';
import { eServiceTypes } from '@/contract/settings';
import { navigate } from '@/core/navigation';

/** The list of all networks, from a place that sells load at once. */
export const openLoadProviders = () =>
  navigate('LoadStack', {
    screen: 'DisplayAvailableMerchants',
    params: {
      serviceData: { eServiceType: eServiceTypes.DB_TELCO, category: telcoCategories.TELCO },
      ttiTimeStart: getCurrentTime(),
      fromQuickLoad: true,
    },
  });
