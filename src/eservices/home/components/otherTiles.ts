import { selects_from_all_services } from '@/analytics/events/eservices';
import { getCurrentTime } from '@/analytics/timing';
import { useCases } from '@/contract/analyticsNames';
import { eServiceTypes } from '@/contract/settings';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import type { ScreenName } from '@/core/routes';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { getStoreStatus } from '@/rewards/requests/getStoreStatus';
import { openCustomerBook } from '@/storetools/components/openCustomerBook';

interface OtherTile {
  /** Without it, the tile is left out. */
  screen: ScreenName;
  open: (screenName: string) => void;
}

const select = (use_case: string, others = {}) => selects_from_all_services({ parameters: { use_case, ...others } });

const cashOut: OtherTile = {
  screen: 'QRPaymentsOnboarding',
  open: (current_screen_name) => {
    keyValueStore.set(storageKeys.QRPH_CASHOUT_NEW_BADGE, 'true');
    select(useCases.QRPHCashOut, { current_screen_name });
    const params = { showCashoutQRPhModal: true, startTime: getCurrentTime() };
    navigate('AcceptQRPayments', { screen: 'QRPaymentsOnboarding', params });
  },
};
const club: OtherTile = {
  screen: 'MiraboHome',
  open: () => {
    getStoreStatus();
    select(useCases.MiraboPromos);
  },
};
const customers: OtherTile = {
  screen: 'SukiCustomers',
  open: () => {
    select(useCases.SukiBook);
    openCustomerBook();
  },
};

export const cashOutName: string = ESERVICE_MERCHANT_DATA[eServiceTypes.SUKI_CASHOUT].SERVICE_NAME;

/** What opens no e-service, by the tile's name. */
export const otherTiles: Readonly<Record<string, OtherTile>> = {
  [cashOutName]: cashOut,
  [ESERVICE_MERCHANT_DATA[eServiceTypes.MIRABO_PROMOS].SERVICE_NAME]: club,
  [ESERVICE_MERCHANT_DATA[eServiceTypes.SUKI_BOOK].SERVICE_NAME]: customers,
};
