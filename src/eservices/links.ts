import { setStartTimeAndNavigate } from '@/analytics/setStartTimeAndNavigate';
import { getCurrentTime } from '@/analytics/timing';
import { telcoCategories } from '@/contract/eServices';
import { storageKeys } from '@/contract/names/storageKeys';
import type { Link } from '@/core/links';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';

interface Service {
  eServiceType: string;
  id?: string;
  category?: string;
}

/** Opens the home of the services, which then opens the linked service. */
const navigateToServicesItems = (service: Service) =>
  navigate('Services', {
    screen: 'EServicesHome',
    params: { paramsAvailable: true, data: { ...service, fromDeepLink: true } },
  });

const toService = (eServiceType: string, categoryOf: (query?: string) => string | undefined) => {
  return ({ id, query }: Link) => navigateToServicesItems({ eServiceType, id, category: categoryOf(query) });
};
const none = () => '';
const asAsked = (query?: string) => query;

export const links = {
  navigateToTelco: toService(envConfig.DB_TELCO, (query) => query || telcoCategories.TELCO),
  navigateToGamingPins: toService(envConfig.DB_TELCO, (query) => query || telcoCategories.GAMING),
  navigateToWallets: toService(envConfig.DB_WALLETS, none),
  navigateToDigitalProviders: toService(envConfig.DB_DIGITAL, none),
  navigateToBillers: toService(envConfig.DB_BILLERS, asAsked),
  navigateToRemittance: toService(envConfig.DB_FINANCE, asAsked),
  navigateToOnlineMerchants: toService(envConfig.DB_MERCHANTS, none),
  navigateToExpressScreen: toService(envConfig.VANTIRO_EXPRESS, asAsked),
  navigateToEServiceScreen: ({ id, query }: Link) => {
    if (query === 'remittance') navigateToServicesItems({ eServiceType: envConfig.DB_FINANCE, id, category: query });
    else {
      const params = { paramsAvailable: true, id, ttiTimeStart: getCurrentTime() };
      navigate('Services', { screen: 'EServicesHome', params });
    }
  },
  navigateToTransactionDetails: ({ id }: Link) =>
    setStartTimeAndNavigate({
      screenName: 'DUriduTransactionDetail',
      params: { order_id: id },
      ttiStartKey: storageKeys.TTI_START_TXN_HISTORY_DETAIL,
    }),
  navigateToMyInsurance: () => navigate('MyInsurance'),
};
