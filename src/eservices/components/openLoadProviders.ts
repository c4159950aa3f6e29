import { getCurrentTime } from '@/analytics/timing';
import { telcoCategories } from '@/contract/eServices';
import { eServiceTypes } from '@/contract/settings';
import { navigate } from '@/core/navigation';

/**
 * Opens the list of all mobile networks. If the owner sells load from this list, events call the sale a "quick load".
 */
export const openLoadProviders = () =>
  navigate('LoadStack', {
    screen: 'DisplayAvailableMerchants',
    params: {
      serviceData: { eServiceType: eServiceTypes.DB_TELCO, category: telcoCategories.TELCO },
      ttiTimeStart: getCurrentTime(),
      fromQuickLoad: true,
    },
  });
