import { useState } from 'react';
import { selects_from_all_services } from '@/analytics/events/eservices';
import { getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { screenNames } from '@/contract/screenNames';
import { eServiceTypes } from '@/contract/settings';
import { storageKeys } from '@/contract/storageKeys';
import { navigate } from '@/core/navigation';
import type { ScreenName } from '@/core/routes';
import { hasScreen } from '@/core/routeWay';
import { read } from '@/core/store';
import { usePending } from '@/core/usePending';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { loadService } from '@/eservices/requests/loadService';
import type { ServiceData } from '@/eservices/routes';
import { serviceEntry } from '@/eservices/rules/providers';
import { isDigital } from '@/eservices/rules/serviceTests';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { Toast, tellIfOffline } from '@/ui/components/Toast';
import { ComingSoonModal } from '@/ui/modals/ComingSoonModal';
import { LoadingModal } from '@/ui/modals/LoadingModal';

/** The screen on which a service is sold, once its provider is chosen. */
const sellingScreens: Readonly<Record<string, ScreenName>> = {
  [eServiceTypes.DB_TELCO]: 'MobileNumberInputScreen',
  [eServiceTypes.DB_DIGITAL]: 'MobileNumberInputScreen',
  [eServiceTypes.DB_BILLERS]: 'BillsPayment',
  [eServiceTypes.DB_WALLETS]: 'EWalletTopUpScreen',
  [eServiceTypes.DB_MERCHANTS]: 'OnlineShoppingMerchants',
  [eServiceTypes.DB_FINANCE]: 'RemittanceHome',
};

export const isSold = (eServiceType = '') => {
  const screen = sellingScreens[eServiceType];
  return screen !== undefined && hasScreen(screen);
};

/** Opens a service, by its tile or by a link. Whoever takes it draws `notices`. */
export const useOpenService = () => {
  const { pending, waitFor } = usePending();
  const [isComing, setComing] = useState(false);

  const openService = async ({ eServiceType, category = '', id, fromDeepLink }: ServiceData) => {
    if (!isSold(eServiceType)) return setComing(true);
    if (await tellIfOffline()) return;
    await waitFor(texts.FETCHING_SERVICES, async () => {
      // On a new phone, or after trouble at the start, nobody has asked it yet.
      const service = isDigital(eServiceType) ? 'digital' : 'telco';
      const isKnown = read(eServicesDataSlice.selectors.status)[service] || (await loadService(service));
      if (!isKnown) return Toast({ message: texts.NOT_LOADED });
      const { SERVICE_NAME } = serviceEntry(eServiceType, category);
      selects_from_all_services({
        parameters: { use_case: SERVICE_NAME, current_screen_name: screenNames.EServicesHome },
      });
      setTTIStartTime({ key: storageKeys.TTI_START_E_KALYO_TAB });
      const serviceData = { eServiceType, category, id, fromDeepLink };
      navigate('LoadStack', { serviceData, ttiTimeStart: getCurrentTime() });
    });
  };
  const notices = (
    <>
      <LoadingModal show={Boolean(pending)} message={pending} />
      <ComingSoonModal visible={isComing} onCloseModal={() => setComing(false)} />
    </>
  );
  return { openService, notices };
};
