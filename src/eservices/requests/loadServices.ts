import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { read } from '@/core/state/store';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { restoreEServicesStatus } from '@/eservices/state/savedServices';
import { fetchService } from './loadService';
import type { ServiceKey } from './serviceLists';

const services: readonly ServiceKey[] = ['billers', 'telco', 'wallets', 'digital', 'finance', 'merchants'];

/** Shows what the services offered the last time, and asks all of them anew. It throws when one can't be asked. */
export const loadServices = async () => {
  restoreEServicesStatus();
  const { billersCategories } = read(eServicesDataSlice.selectors.status);
  const wanted: ServiceKey[] = isFlagEnabled(featureFlagKeys.PAY_YOUR_SUPPLIERS) ? ['billersByType'] : [];
  if (isFlagEnabled(featureFlagKeys.ESERVICES)) {
    wanted.push(...services);
    if (!billersCategories) wanted.push('billersCategories');
  }
  const ends = await Promise.allSettled(wanted.map(fetchService));
  const failed = ends.find((end) => end.status === 'rejected');
  if (failed) throw failed.reason;
};
