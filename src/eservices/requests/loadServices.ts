import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { dispatch, read } from '@/core/state/store';
import { eServicesDataSlice, setEServicesData } from '@/eservices/state/eServicesDataSlice';
import { restoreEServicesStatus } from '@/eservices/state/savedServices';
import { SignedOut } from '@/services/requests/runSignedIn';
import { fetchService } from './loadService';
import type { ServiceKey } from './serviceLists';

const services: readonly ServiceKey[] = ['billers', 'telco', 'wallets', 'digital', 'finance', 'merchants'];

const isUnknown = (key: ServiceKey) => read(eServicesDataSlice.selectors.status)[key] === undefined;

/** Services that have failed to say what they offer now. */
const missed = new Set<ServiceKey>();

/** Sending one takes a phone some milliseconds, in which nobody can type: so they aren't sent in one go. */
const fetchInOwnTurn = async (key: ServiceKey) => {
  missed.add(key);
  await new Promise((begin) => setTimeout(begin));
  await fetchService(key);
  missed.delete(key);
};

const load = async (isWanted: (key: ServiceKey) => boolean) => {
  restoreEServicesStatus();
  const offered: ServiceKey[] = isFlagEnabled(featureFlagKeys.PAY_YOUR_SUPPLIERS) ? ['billersByType'] : [];
  if (isFlagEnabled(featureFlagKeys.ESERVICES)) offered.push(...services, 'billersCategories');
  const ends = await Promise.allSettled(offered.filter(isWanted).map(fetchInOwnTurn));
  const failed = ends.find((end) => end.status === 'rejected');
  const status = read(eServicesDataSlice.selectors.status);
  // There is nothing more to wait for, also where none could be asked or none is offered.
  if (!status.isFromApi && !(failed?.reason instanceof SignedOut)) {
    dispatch(setEServicesData({ status: { ...status, isFromApi: true } }));
  }
  if (failed) throw failed.reason;
};

/** Shows what the services offered the last time, and asks all of them anew. It throws when one can't be asked. */
export const loadServices = () => load((key) => key !== 'billersCategories' || isUnknown(key));

/** Asks once more those that have failed, though it may be known what they offered before. */
export const loadMissedServices = () => load((key) => missed.has(key));

/** Asks those of which nothing is known: the start may have failed. */
export const loadUnknownServices = () => load(isUnknown);
