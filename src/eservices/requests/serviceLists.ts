import { setUserAttributes } from '@/analytics/userIdentity';
import { BILLER_TYPE_BRIVO } from '@/contract/eServices';
import { storageKeys } from '@/contract/names/storageKeys';
import type { Biller, BillerCategory } from '@/contract/records/biller';
import type { DigitalProvider, LoadProvider, OnlineShop, WalletProvider } from '@/contract/records/eServiceProvider';
import type { RemittancePartners } from '@/contract/records/remittance';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { toBoolean } from '@/core/values/typeTests';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';
import { billPaymentActivated } from '@/eservices/state/billsActivatedSlice';
import { type EServicesStatus, eServicesDataSlice } from '@/eservices/state/eServicesDataSlice';
import { texts } from '@/eservices/texts';
import type { APIRequest } from '@/services/requests/sending/initiateAPI';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

export type ServiceKey = Exclude<keyof EServicesStatus, 'isFromApi'>;
type Loads = { readonly [K in ServiceKey]: () => Promise<EServicesStatus[K]> };

const { telco, billers, wallets, digital, finance, merchants } = ESERVICE_MERCHANT_DATA;

const get = async <Data>(request: APIRequest): Promise<Data | undefined> =>
  (await sendSignedIn<Data | null>(request)).data ?? undefined;

const accountId = () => keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);

/**
 * The ids of all providers for which `holds` returns true. They become the value of a user attribute. If there are no
 * such providers, this returns null, because null removes the attribute.
 */
const idsOf = <Provider extends object>(
  list: readonly Provider[],
  id: keyof Provider,
  holds: (provider: Provider) => unknown,
) => {
  const ids = list.filter(holds).map((provider) => String(provider[id]));
  return ids.length ? ids : null;
};

/** Lists are searched and sorted by name, so each provider needs a name. */
const withName = <Provider extends { name: string }>(provider: Provider) => ({
  ...provider,
  name: provider.name ?? '',
});

/** Some services call the URL of a logo `imageUrl`. */
const withLogo = <Provider extends { image_url?: string; imageUrl?: string }>(provider: Provider) => ({
  ...provider,
  image_url: provider.image_url || provider.imageUrl,
});

/** The new entry of a service. It replaces the earlier entry, even if the new list is empty. */
const offered = <Provider>(response: readonly Provider[]) => ({ all_services: response.length > 0, response });

const isUsable = ({ account_enabled, is_enabled, is_blocked, account_id }: Biller) =>
  account_enabled === 1 && toBoolean(is_enabled) && !toBoolean(is_blocked) && !isEmpty(account_id);

/** Tells the home screen whether the store can take payments for bills. */
const checkIfBillersActivated = (list: readonly Biller[]) => {
  const left = list.filter(({ is_deleted }) => !toBoolean(is_deleted));
  const isActivated = left.some(isUsable);
  const { LEDRA_IF_BILLS_ACTIVATED, LEDRA_IF_BILLS_NOT_ACTIVATED } = texts;
  const activationStatusMessage = isActivated ? LEDRA_IF_BILLS_ACTIVATED : LEDRA_IF_BILLS_NOT_ACTIVATED;
  dispatch(billPaymentActivated({ activationStatusMessage, showBillsInServicesHeader: left.length > 0 }));
  keyValueStore.multiSet([
    [storageKeys.IS_BILLS_ENABLED, String(isActivated)],
    [storageKeys.SHOW_BILLS_IN_HEADER, String(left.length > 0)],
  ]);
};

const setBillersUserAttributes = (list: readonly Biller[]) =>
  setUserAttributes({
    attributes: {
      // Earlier versions of the app set two attributes for each biller. Remove them.
      ...Object.fromEntries(
        list.flatMap(({ name }) => [`is${name}Enabled`, `is${name}Blocked`].map((key) => [key, null])),
      ),
      enabled_billers: idsOf(list, 'id', ({ is_enabled }) => is_enabled),
      blocked_billers: idsOf(list, 'id', ({ is_blocked }) => is_blocked),
    },
  });

type Form = Pick<Biller, 'id' | 'form_fields'>;

let topForms: Promise<readonly Form[] | undefined> | undefined;
/**
 * Loads the forms of the most used billers. If two lists of billers load at the same time, they share one request. If
 * the request fails, each form loads when the owner opens it.
 */
const getTopForms = () => {
  const request = { baseURL: billers.API_BASE_URL_V2, path: billers.ENDPOINTS.GET_FORM_FIELDS };
  topForms ??= get<readonly Form[]>({ ...request, params: { 'top-billers': true } })
    .catch(() => undefined)
    .finally(() => {
      topForms = undefined;
    });
  return topForms;
};

/** The billers without their forms. */
export const listBillers = (biller_type?: string) =>
  get<readonly Biller[]>({
    baseURL: billers.API_BASE_URL_V2,
    path: billers.ENDPOINTS.GET_BILLER_LIST,
    params: { account_ids: accountId(), is_enabled: 1, ...(biller_type && { biller_type }) },
  });

const getBillers = async (biller_type?: string) => {
  const [list, forms = []] = await Promise.all([listBillers(biller_type), getTopForms()]);
  if (!list) return;
  setBillersUserAttributes(list);
  const formOf = new Map(forms.map(({ id, form_fields }) => [id, form_fields]));
  return list.map(withName).map((biller) => ({
    ...biller,
    short_name: biller.short_name || biller.name,
    form_fields: formOf.get(biller.id),
  }));
};

/** Returns the new entry of a service. If the new list is empty, an earlier entry is returned instead. */
const earlierIfEmpty = <Key extends ServiceKey>(key: Key, list: readonly unknown[], entry: EServicesStatus[Key]) =>
  (list.length ? undefined : read(eServicesDataSlice.selectors.status)[key]) ?? entry;

/** Loads what each service offers. Returns nothing if the answer has no data, so that the earlier list stays. */
export const serviceLists: Loads = {
  telco: async () => {
    const { API_BASE_URL, ENDPOINTS } = telco;
    const answer = await get<{ telcoProviderDetails?: { list?: readonly LoadProvider[] } }>({
      baseURL: API_BASE_URL,
      path: ENDPOINTS.GET_PROVIDER_STATUS,
    });
    const list = answer?.telcoProviderDetails?.list?.map(withName);
    return list && earlierIfEmpty('telco', list, { all_services: true, response: { list } });
  },

  billers: async () => {
    const list = await getBillers();
    if (!list) return;
    checkIfBillersActivated(list);
    return { ...offered(list), isBillersEnabled: list.some(isUsable) };
  },

  billersByType: async () => {
    const response = await getBillers(BILLER_TYPE_BRIVO);
    return response && { response };
  },

  billersCategories: async () => {
    const response = await get<readonly BillerCategory[]>({
      baseURL: billers.API_BASE_URL,
      path: billers.ENDPOINTS.GET_BILLER_CATEGORIES,
      params: { account_ids: accountId(), is_enabled: 1 },
    });
    return response && earlierIfEmpty('billersCategories', response, { response });
  },

  wallets: async () => {
    const list = await get<readonly WalletProvider[]>({
      baseURL: wallets.API_BASE_URL,
      path: wallets.ENDPOINTS.GET_WALLETS,
      params: { from_account_id: accountId() },
    });
    if (!list) return;
    setUserAttributes({
      attributes: {
        enabled_wallets: idsOf(list, 'wallet_id', ({ is_enabled }) => is_enabled),
        blocked_wallets: idsOf(list, 'wallet_id', ({ is_blocked }) => is_blocked),
      },
    });
    return offered(list.map(withName).map(withLogo));
  },

  digital: async () => {
    const list = await get<readonly DigitalProvider[]>({
      baseURL: digital.API_BASE_URL,
      path: digital.ENDPOINTS.GET_DIGITAL_PROVIDERS(keyValueStore.get(storageKeys.FMCG_STORE_ID)),
    });
    if (!list) return;
    setUserAttributes({
      attributes: {
        enabled_digital_providers: idsOf(list, 'id', ({ isActive }) => isActive),
        blocked_digital_providers: idsOf(list, 'id', ({ isBlocked }) => isBlocked),
      },
    });
    return offered(list.map(withName).map(withLogo));
  },

  finance: async () => {
    const response = await get<RemittancePartners>({
      baseURL: finance.API_BASE_URL,
      path: finance.ENDPOINTS.GET_PARTNERS,
    });
    return response && { all_services: !response.is_store_blocked && Boolean(response.is_store_enabled), response };
  },

  merchants: async () => {
    const list = await get<readonly OnlineShop[]>({
      baseURL: merchants.API_BASE_URL,
      path: merchants.ENDPOINTS.GET_STORE_MERCHANTS,
    });
    if (!list) return;
    const open = list.filter(({ is_active, is_enabled, is_blocked }) => is_active && is_enabled && !is_blocked);
    setUserAttributes({
      attributes: { is_online_shopping_enabled: open.some(({ show_orders }) => show_orders) },
    });
    return { ...offered(list), is_merchant_enabled: open.some(({ show_banner }) => show_banner) };
  },
};

/** Asks the service for the status of the load sales with these order ids. */
export const getTelcoOrderStatusForMultipleTransactions = async (orderIds: readonly unknown[]) =>
  (await get<readonly { transaction_order_id: string; transaction_status: string }[]>({
    baseURL: telco.API_BASE_URL,
    path: telco.ENDPOINTS.GET_MULTIPLE_ORDER_STATUS,
    params: { order_ids: JSON.stringify(orderIds) },
  })) ?? [];
