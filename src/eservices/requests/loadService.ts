import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { eServicesDataSlice, setEServicesData } from '@/eservices/state/eServicesDataSlice';
import { restoreEServicesStatus, saveEServicesStatus } from '@/eservices/state/savedServices';
import { oneAtATime } from '@/services/requests/oneAtATime';
import { answered, recordFault } from '@/services/requests/requestFailure';
import { type ServiceKey, serviceLists } from './serviceLists';

const known = () => read(eServicesDataSlice.selectors.status);

const pause = 1000;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Saves the lists for the next start of the app. It waits until no new list has arrived for a second. After a sign-out,
 * there is nothing to save.
 */
const saveSoon = () => {
  clearTimeout(timer);
  timer = setTimeout(() => !isEmpty(known()) && saveEServicesStatus(known()), pause);
};

const fetches = new Map(
  (Object.keys(serviceLists) as ServiceKey[]).map((key) => [
    key,
    oneAtATime(async () => {
      const entry = await serviceLists[key]();
      const isNew = entry && JSON.stringify(entry) !== JSON.stringify(known()[key]);
      if (isNew || !known().isFromApi) {
        dispatch(setEServicesData({ status: { ...known(), ...(isNew && { [key]: entry }), isFromApi: true } }));
        saveSoon();
      }
      answered(entry);
    }),
  ]),
);

/** Loads what a service offers. If the answer has no data, this throws, and the earlier list stays. */
export const fetchService = (key: ServiceKey) => fetches.get(key)!();

/**
 * Loads what a service offers, and returns true if the app has a list. It waits for the answer only if the app has no
 * earlier list.
 */
export const loadService = async (key: ServiceKey): Promise<boolean> => {
  // A link may open a service before the app has restored the saved lists, so restore them here.
  restoreEServicesStatus();
  const asked = fetchService(key).catch(recordFault);
  if (!known()[key]) await asked;
  return known()[key] !== undefined;
};
