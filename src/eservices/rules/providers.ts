import { storageKeys } from '@/contract/names/storageKeys';
import type { WalletAccordionEntry, WalletProvider } from '@/contract/records/eServiceProvider';
import { eServiceTypes } from '@/contract/settings';
import { isTelcoCategory } from '@/core/eServices/serviceTests';
import { keyValueStore } from '@/core/keyValueStore';
import { toNumber } from '@/core/values/numbers';
import { ESERVICE_MERCHANT_DATA, entryOf, type ServiceEntry } from './eServiceMerchantData';

/** The entry of a service in `ESERVICE_MERCHANT_DATA`. For load, the entry also depends on what is sold. */
export const serviceEntry = (eServiceType: string, category?: string): ServiceEntry => {
  if (eServiceType !== eServiceTypes.DB_TELCO) return entryOf(eServiceType);
  const { TELCO, GAMING } = ESERVICE_MERCHANT_DATA.telco;
  return isTelcoCategory(category) ? TELCO : GAMING;
};

interface Asked {
  checkOrders?: boolean;
  eServiceType: string;
  serviceCategory?: string;
}

/** The texts for a service that isn't open to the store, and whether the store has never ordered. */
export const getDataForStatusModal = ({ checkOrders, eServiceType, serviceCategory }: Asked) => ({
  hasZeroOrders: checkOrders ? toNumber(keyValueStore.get(storageKeys.ORDERS_COUNT)) === 0 : undefined,
  data: serviceEntry(eServiceType, serviceCategory),
});

interface Search<Product> {
  skuList: readonly Product[];
  eServiceType: string;
  filterKeyword: string | number;
}

/** The products whose name or price contains what was typed. */
export const filterSKUs = <Product extends object>({ skuList, eServiceType, filterKeyword }: Search<Product>) => {
  const [name = 'name', price = 'amount'] = entryOf(eServiceType).FILTER_PARAMS ?? [];
  const typed = String(filterKeyword);
  const textOf = (product: Product, field: string) => String((product as Record<string, unknown>)[field] ?? '');
  return skuList.filter(
    (product) =>
      textOf(product, name).toLowerCase().includes(typed.toLowerCase()) || textOf(product, price).includes(typed),
  );
};

/**
 * True if `names` contains the name of this wallet. The wallet is then the header of a group, and a press on its row
 * shows or hides the options of the group.
 */
export const isMerchantAccordion = ({ name }: WalletProvider, names: readonly string[]) =>
  names.some((group) => group.toLowerCase() === name.toLowerCase());

const placeOf = ({ provider_priority = Number.MAX_SAFE_INTEGER }: WalletProvider) => provider_priority;

/** The group of one e-wallet: a header and its options. */
export const getMerchantAccordionOptions = (
  wallets: readonly WalletProvider[],
  providerName: string,
): WalletAccordionEntry[] =>
  wallets
    .filter(({ name, header }) => header && name.toLowerCase().includes(providerName.toLowerCase()))
    .map((wallet) => {
      const isAccordionHeader = isMerchantAccordion(wallet, [providerName]);
      return {
        ...wallet,
        providerName,
        is_accordion: true as const,
        isAccordionHeader,
        isAccordionOption: !isAccordionHeader,
      };
    })
    .sort((one, other) => placeOf(one) - placeOf(other));

/** Splits each group into its header and its options. */
export const getMerchantAccordions = (entries: readonly WalletAccordionEntry[]) =>
  entries
    .filter(({ isAccordionHeader }) => isAccordionHeader)
    .map((header) => ({ header, options: entries.filter(({ isAccordionOption }) => isAccordionOption) }));

/** Leaves out the wallets that are already shown as options of a group. */
export const getFinalMerchantList = (
  wallets: readonly WalletProvider[],
  entries: readonly WalletAccordionEntry[],
): readonly WalletProvider[] => {
  if (!entries.some(({ isAccordionHeader }) => isAccordionHeader)) return wallets;
  const shown = new Set(entries.filter(({ isAccordionOption }) => isAccordionOption).map(({ name }) => name));
  return wallets.filter(({ name }) => !shown.has(name));
};
