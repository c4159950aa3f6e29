import { useState } from 'react';
import { selects_from_all_services } from '@/analytics/events/eservices';
import { getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { navigateToBuyLandingPage } from '@/catalog/components/merchants/openMerchants';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { eServiceTypes } from '@/contract/settings';
import { nothingToTell } from '@/core/eServices/serviceStatus';
import { isBillers, isFinance, isMerchants, isTelco } from '@/core/eServices/serviceTests';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { read } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { toNumber } from '@/core/values/numbers';
import { EServiceMerchantStatusModal } from '@/eservices/components/EServiceMerchantStatusModal';
import { providerTexts as texts } from '@/eservices/providerTexts';
import { fetchService, loadService } from '@/eservices/requests/loadService';
import type { ServiceKey } from '@/eservices/requests/serviceLists';
import type { ServiceData } from '@/eservices/routes';
import { serviceEntry } from '@/eservices/rules/providers';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { restoreEServicesStatus } from '@/eservices/state/savedServices';
import { StoreNotActivatedModal } from '@/home/components/shortcuts/StoreNotActivatedModal';
import { recordFault } from '@/services/requests/requestFailure';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { Toast, warnIfOffline } from '@/ui/overlays/Toast';
import { ActivateBillsModal } from './ActivateBillsModal';

const { DB_MERCHANTS, VANTIRO_EXPRESS } = eServiceTypes;

const known = () => read(eServicesDataSlice.selectors.status);

const isKnown = (key: ServiceKey) => known()[key] !== undefined;

/** True for remittances, until the service has said that the store may sell them. */
const isClosed = (eServiceType: string) => isFinance(eServiceType) && !known().finance?.all_services;

/** Fetches services that the app doesn't know yet, for example because the phone is new or the last start failed. */
const loadServices = async (keys: readonly [ServiceKey, ...ServiceKey[]]) => {
  restoreEServicesStatus();
  const [key] = keys;
  // The service has said before that the store can't sell remittances. Ask again, because that may have changed.
  if (isKnown(key) && isClosed(key)) return fetchService(key).then(() => true, recordFault);
  const [isLoaded] = await Promise.all(keys.map((each) => isKnown(each) || loadService(each)));
  return isLoaded;
};

const navigateToMerchantItem = ({ eServiceType, category = '', id, fromDeepLink }: ServiceData) => {
  const serviceData = { eServiceType, category, id, fromDeepLink };
  const ttiTimeStart = getCurrentTime();
  if (isFinance(eServiceType)) {
    setTTIStartTime({ key: storageKeys.TTI_START_REMITTANCE_ACTIVITY });
    const data = known().finance?.response;
    return navigate('RemittanceStack', { serviceData: { ...serviceData, id: id ?? '', data }, ttiTimeStart });
  }
  if (eServiceType === VANTIRO_EXPRESS) {
    return navigate('ExpressHome', { serviceData: { data: known().merchants?.response, eServiceType } });
  }
  if (isMerchants(eServiceType)) {
    return navigate('LoadStack', { screen: 'OnlineShoppingMerchants', params: { serviceData, ttiTimeStart } });
  }
  if (isTelco(eServiceType)) setTTIStartTime({ key: storageKeys.TTI_START_E_KALYO_TAB });
  navigate('LoadStack', { serviceData, ttiTimeStart, showBillerCategories: isBillers(eServiceType) });
};

/** True if the store has to place an order before it can use the online shops. */
const hasToOrderFirst = (eServiceType: string) =>
  isMerchants(eServiceType) &&
  !known().merchants?.is_merchant_enabled &&
  !toNumber(keyValueStore.get(storageKeys.ORDERS_COUNT));

/** Opens a service from its tile or from a link. The screen has to draw `notices`. */
export const useOpenService = () => {
  const { pending, waitFor, leave } = usePending();
  const [needsOrder, setNeedsOrder] = useState(false);
  /** Set if the owner opens bills, but the store can't take bill payments yet. */
  const [bills, setBills] = useState<ServiceData>();
  /** The reason why the store can't sell remittances. */
  const [refusal, setRefusal] = useState(nothingToTell);
  const close = () => setNeedsOrder(false);

  const open = (service: ServiceData) => {
    const { eServiceType, category } = service;
    const use_case = serviceEntry(eServiceType, category).SERVICE_NAME;
    selects_from_all_services({ parameters: { use_case, current_screen_name: screenNames.EServicesHome } });
    if (hasToOrderFirst(eServiceType)) return setNeedsOrder(true);
    if (isBillers(eServiceType) && known().billers?.isBillersEnabled === false) return setBills(service);
    // A link can open remittances for a store that can't sell them. Stop here. Otherwise the owner would fill in a form
    // that can't be sent.
    if (isClosed(eServiceType)) {
      const isBlocked = Boolean(known().finance?.response?.is_store_blocked);
      return setRefusal({
        ...nothingToTell,
        ...(isBlocked ? { BLOCKED: true } : { NOT_ACTIVATED: use_case ?? eServiceType }),
      });
    }
    navigateToMerchantItem(service);
  };

  const openService = async (service: ServiceData) => {
    const { eServiceType } = service;
    if (await warnIfOffline()) return;
    const key = (eServiceType === VANTIRO_EXPRESS ? DB_MERCHANTS : eServiceType) as ServiceKey;
    const needed: [ServiceKey, ...ServiceKey[]] = isBillers(eServiceType) ? [key, 'billersCategories'] : [key];
    if (needed.every(isKnown) && !isClosed(eServiceType)) return open(service);
    await waitFor(texts.FETCHING_SERVICES, async (isAwaited) => {
      const isLoaded = await loadServices(needed);
      if (!isAwaited()) return;
      if (isLoaded) open(service);
      else Toast({ message: texts.NOT_LOADED });
    });
  };

  const notices = (
    <>
      <LoadingModal show={Boolean(pending)} message={pending} onCloseModal={leave} />
      <EServiceMerchantStatusModal
        eServiceType={eServiceTypes.DB_FINANCE}
        screenName={screenNames.EServicesHome}
        modalStatus={refusal}
        setModalActiveStatus={() => setRefusal(nothingToTell)}
        checkOrders
      />
      {needsOrder && (
        <StoreNotActivatedModal
          data={{ eServiceType: DB_MERCHANTS }}
          handleMainButton={() => {
            close();
            navigateToBuyLandingPage();
          }}
          handleSecondaryButton={close}
          handleCloseButton={close}
        />
      )}
      {bills && (
        <ActivateBillsModal
          onClose={(isLeaving) => {
            setBills(undefined);
            if (!isLeaving) navigateToMerchantItem(bills);
          }}
        />
      )}
    </>
  );
  return { openService, notices };
};
