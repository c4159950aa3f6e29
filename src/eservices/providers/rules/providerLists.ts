import type { Biller, BillerCategory } from '@/contract/records/biller';
import type { EServiceProvider, WalletProvider } from '@/contract/records/eServiceProvider';
import { isBillers, isGamingOrSubscription, isTelco, isTelcoCategory } from '@/core/eServices/serviceTests';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { getFinalMerchantList, getMerchantAccordionOptions, getMerchantAccordions } from '@/eservices/rules/providers';
import type { EServicesStatus } from '@/eservices/state/eServicesDataSlice';

/** The list of providers that the owner has opened. */
export interface Choice {
  eServiceType: string;
  /** For load, one of `telcoCategories`. For bills, the name of the category. */
  category?: string;
  /** Shows all billers, with their categories above them. */
  isWithCategories?: boolean;
}

const billersIn = ({ billers, billersCategories }: EServicesStatus, { category, isWithCategories }: Choice) => {
  const chosen = billersCategories?.response?.find(({ name }) => name === category);
  if (isWithCategories || !chosen) return billers?.response;
  return billers?.response?.filter(({ biller_category_id }) => String(biller_category_id) === String(chosen.id));
};

/** The providers in the latest answer of a service, or only those of the chosen category. */
export const getServiceProviders = (
  services: EServicesStatus,
  choice: Choice,
): readonly EServiceProvider[] | undefined => {
  const { eServiceType, category } = choice;
  if (isBillers(eServiceType)) return billersIn(services, choice);
  if (!isTelco(eServiceType)) return services[eServiceType as 'wallets' | 'digital']?.response;
  const sells = isTelcoCategory(category) ? isTelcoCategory : isGamingOrSubscription;
  return services.telco?.response?.list?.filter((provider) => sells(provider.category));
};

export const suppliersEntry = 'Suppliers';

/** The categories in order, with one more entry for paying suppliers. */
export const getSortedCategories = (categories: readonly BillerCategory[] = []): readonly BillerCategory[] => {
  const { length } = categories;
  if (!length) return categories;
  const suppliers = { id: length, order: length, priority: 1, icon: 'shop', name: suppliersEntry };
  return orderBy([...categories, suppliers], [({ order }) => toNumber(order), ({ priority = 0 }) => priority]);
};

const holds = (typed: string) => {
  const text = typed.trim().toLowerCase();
  return (...fields: (string | undefined)[]) => fields.some((field) => field?.toLowerCase().includes(text));
};

export const isSearched = (eServiceType: string) => isTelco(eServiceType) || isBillers(eServiceType);

/**
 * The providers whose name contains the typed text. If the categories are shown, the names of the categories count,
 * too.
 */
export const getFilteredProviders = (
  providers: readonly EServiceProvider[] | undefined,
  typed: string,
  isWithCategories?: boolean,
) => {
  const isFound = holds(typed);
  return providers?.filter((provider) => {
    const { name, short_name, biller_category_name } = provider as Partial<Biller>;
    return isFound(name, short_name, isWithCategories ? biller_category_name : undefined);
  });
};

export const getFilteredCategories = (categories: readonly BillerCategory[], typed: string) => {
  const isFound = holds(typed);
  return categories.filter(({ name }) => isFound(name));
};

/** Puts the options of one wallet into a group. An option's name begins with the wallet's name. */
export const groupWallets = (wallets: readonly WalletProvider[]) => {
  const head = wallets.find(({ name }) => wallets.some((other) => other.name.startsWith(`${name} `)));
  const options = head ? getMerchantAccordionOptions(wallets, head.name) : [];
  if (options.length < 2) return { list: wallets, group: undefined };
  return { list: getFinalMerchantList(wallets, options), group: getMerchantAccordions(options)[0] };
};

/** The descriptions of all providers in one text, for an event. */
export const getJoinedDescription = (providers: readonly EServiceProvider[] = []) =>
  providers
    .map(
      (provider) => ('subtext' in provider && provider.subtext) || ('description' in provider && provider.description),
    )
    .filter(Boolean)
    .join(', ');
