import type { LoadProvider } from '@/contract/records/eService';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/store';
import { parseJSONObjectString } from '@/core/values/json';
import { type EServicesStatus, eServicesDataSlice, setEServicesData } from './eServicesDataSlice';

/** What the services said at an earlier start, until they answer anew. */
export const getEServicesStatus = (): EServicesStatus =>
  parseJSONObjectString<EServicesStatus>(keyValueStore.get(storageKeys.E_SERVICES_STATUS));

export const saveEServicesStatus = (status: EServicesStatus) =>
  keyValueStore.set(storageKeys.E_SERVICES_STATUS, JSON.stringify({ ...status, isFromApi: false }));

/** Notes whether a seller of load is online. */
export const updateTelcoMerchantData = ({ id, status = false }: { id?: LoadProvider['id']; status?: boolean }) => {
  const services = read(eServicesDataSlice.selectors.status);
  const { list } = services.telco?.response ?? {};
  if (!list?.some((provider) => provider.id === id)) return;
  const marked = list.map((provider) => (provider.id === id ? { ...provider, status: status ? '1' : '0' } : provider));
  const telco = { ...services.telco, response: { ...services.telco?.response, list: marked } };
  dispatch(setEServicesData({ status: { ...services, telco } }));
};
