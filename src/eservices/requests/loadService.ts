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

/** Keeps the lists for the next start once no more come. A sign-out empties them: there is nothing to keep then. */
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

/** Asks a service what it offers. It throws when no answer tells it; what the service said before stays. */
export const fetchService = (key: ServiceKey) => fetches.get(key)!();

/**
 * Tells whether it is known what a service offers. What it said before holds at once, and is asked for anew: a fee or a
 * limit may have changed since.
 */
export const loadService = async (key: ServiceKey): Promise<boolean> => {
  // A link may come before the start has asked.
  restoreEServicesStatus();
  const asked = fetchService(key).catch(recordFault);
  if (!known()[key]) await asked;
  return known()[key] !== undefined;
};
