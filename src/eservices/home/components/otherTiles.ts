import { selects_from_all_services } from '@/analytics/events/eservices';
import { getCurrentTime } from '@/analytics/timing';
import { useCases } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { eServiceTypes } from '@/contract/settings';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { getStoreStatus } from '@/rewards/requests/getStoreStatus';
import { openCustomerBook } from '@/storetools/components/openCustomerBook';

const select = (use_case: string, others = {}) => selects_from_all_services({ parameters: { use_case, ...others } });

const openCashOut = (current_screen_name: string) => {
  keyValueStore.set(storageKeys.QRPH_CASHOUT_NEW_BADGE, 'true');
  select(useCases.QRPHCashOut, { current_screen_name });
  const params = { showCashoutQRPhModal: true, startTime: getCurrentTime() };
  navigate('AcceptQRPayments', { screen: 'QRPaymentsOnboarding', params });
};
const openClub = () => {
  getStoreStatus();
  select(useCases.MiraboPromos);
};
const openCustomers = () => {
  select(useCases.SukiBook);
  openCustomerBook();
};

export const cashOutName: string = ESERVICE_MERCHANT_DATA[eServiceTypes.SUKI_CASHOUT].SERVICE_NAME;

/** The functions that open the tiles that aren't e-services. The key is the tile's name. */
export const openOtherTile: Readonly<Record<string, (screenName: string) => void>> = {
  [cashOutName]: openCashOut,
  [ESERVICE_MERCHANT_DATA[eServiceTypes.MIRABO_PROMOS].SERVICE_NAME]: openClub,
  [ESERVICE_MERCHANT_DATA[eServiceTypes.SUKI_BOOK].SERVICE_NAME]: openCustomers,
};
