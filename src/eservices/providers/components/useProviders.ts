import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { WalletProvider } from '@/contract/records/eServiceProvider';
import { isWallets } from '@/core/eServices/serviceTests';
import {
  type Choice,
  getFilteredCategories,
  getFilteredProviders,
  getServiceProviders,
  getSortedCategories,
  groupWallets,
  isSearched,
} from '@/eservices/providers/rules/providerLists';
import { loadService } from '@/eservices/requests/loadService';
import type { ServiceKey } from '@/eservices/requests/serviceLists';
import { eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { useTerms } from '@/services/payments/useTerms';
import { RequestFailure } from '@/services/requests/requestFailure';

/** Loads the providers of a service, and filters them by the typed words. */
export const useProviders = ({ eServiceType, category, isWithCategories }: Choice, typed: string) => {
  const services = useSelector(eServicesDataSlice.selectors.status);
  const providers = useMemo(
    () => getServiceProviders(services, { eServiceType, category, isWithCategories }),
    [services, eServiceType, category, isWithCategories],
  );
  const loaded = useTerms(async () => {
    // If the categories can't be loaded, the billers still show.
    const categories = isWithCategories && !services.billersCategories && loadService('billersCategories');
    if (!(await loadService(eServiceType as ServiceKey))) throw new RequestFailure({});
    await categories;
  }, eServiceType);
  const shown = useMemo(() => {
    if (isWallets(eServiceType)) return groupWallets((providers ?? []) as readonly WalletProvider[]);
    const list = isSearched(eServiceType) ? getFilteredProviders(providers, typed, isWithCategories) : providers;
    return { list, group: undefined };
  }, [providers, typed, eServiceType, isWithCategories]);
  const { billersCategories } = services;
  const categories = useMemo(
    () => (isWithCategories ? getFilteredCategories(getSortedCategories(billersCategories?.response), typed) : []),
    [billersCategories, typed, isWithCategories],
  );
  return { loaded, providers, categories, ...shown };
};
