import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { dispatch, read } from '@/core/state/store';
import { eServicesDataSlice, setEServicesData } from '@/eservices/state/eServicesDataSlice';
import { restoreEServicesStatus } from '@/eservices/state/savedServices';
import { noneIfRefused } from '@/services/requests/requestFailure';
import { SignedOut } from '@/services/requests/runSignedIn';
import { fetchService } from './loadService';
import { type ServiceKey, serviceLists } from './serviceLists';

const { ESERVICES, PAY_YOUR_SUPPLIERS } = featureFlagKeys;

const isOffered = (key: ServiceKey) => isFlagEnabled(key === 'billersByType' ? PAY_YOUR_SUPPLIERS : ESERVICES);

const isUnknown = (key: ServiceKey) => read(eServicesDataSlice.selectors.status)[key] === undefined;

/** Services that haven't answered their latest request. */
const missed = new Set<ServiceKey>();

/**
 * Each request blocks the phone for some milliseconds. The requests start one by one, so the owner can type in between.
 */
const fetchAfterPause = async (key: ServiceKey) => {
  missed.add(key);
  await new Promise((begin) => setTimeout(begin));
  // A service that refuses the store isn't open to it, so nothing is missing.
  await fetchService(key).catch(noneIfRefused);
  missed.delete(key);
};

const load = async (isWanted: (key: ServiceKey) => boolean) => {
  restoreEServicesStatus();
  const offered = (Object.keys(serviceLists) as ServiceKey[]).filter(isOffered);
  const ends = await Promise.allSettled(offered.filter(isWanted).map(fetchAfterPause));
  const failed = ends.find((end) => end.status === 'rejected');
  const status = read(eServicesDataSlice.selectors.status);
  // Set `isFromApi` even if no service has answered. Otherwise some screens would wait forever.
  if (!status.isFromApi && !(failed?.reason instanceof SignedOut)) {
    dispatch(setEServicesData({ status: { ...status, isFromApi: true } }));
  }
  if (failed) throw failed.reason;
};

const hasCategories = () => Boolean(read(eServicesDataSlice.selectors.status).billersCategories?.response?.length);

/**
 * Loads the lists of all services at the start, except the bill categories if the app already has them. Until the new
 * lists arrive, the app shows the saved ones. Throws if a request fails.
 */
export const loadServices = () => load((key) => key !== 'billersCategories' || !hasCategories());

/** Repeats the requests that have failed. */
export const loadMissedServices = () => load((key) => missed.has(key));

/** Loads only the lists that the app doesn't have yet, for example because an earlier request has failed. */
export const loadUnknownServices = () => load(isUnknown);
