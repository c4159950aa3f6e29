import { storageKeys } from '@/contract/names/storageKeys';
import type { LoadProvider } from '@/contract/records/eServiceProvider';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { parseJSONObjectString } from '@/core/values/json';
import { type EServicesStatus, eServicesDataSlice, setEServicesData } from './eServicesDataSlice';

const known = () => read(eServicesDataSlice.selectors.status);

const getEServicesStatus = (): EServicesStatus =>
  parseJSONObjectString<EServicesStatus>(keyValueStore.get(storageKeys.E_SERVICES_STATUS));

/** If the app has no answers from the services yet, it uses the answers that it saved earlier. */
export const restoreEServicesStatus = () => {
  if (!isEmpty(known())) return;
  const status = getEServicesStatus();
  if (!isEmpty(status)) dispatch(setEServicesData({ status }));
};

export const saveEServicesStatus = (status: EServicesStatus) =>
  keyValueStore.set(storageKeys.E_SERVICES_STATUS, JSON.stringify({ ...status, isFromApi: false }));

/** Stores whether a load provider is online. */
export const updateTelcoMerchantData = ({ id, status = false }: { id?: LoadProvider['id']; status?: boolean }) => {
  const services = known();
  const { list } = services.telco?.response ?? {};
  if (!list?.some((provider) => provider.id === id)) return;
  const marked = list.map((provider) => (provider.id === id ? { ...provider, status: status ? '1' : '0' } : provider));
  const telco = { ...services.telco, response: { ...services.telco?.response, list: marked } };
  dispatch(setEServicesData({ status: { ...services, telco } }));
};
