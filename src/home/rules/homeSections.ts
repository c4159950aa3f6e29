import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { StoreServiceStatuses } from '@/contract/records/profile';
import { envConfig } from '@/core/settings/envConfig';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { isActive, isBlocked, isServiceableStores, isUnserviceableStores } from '@/profile/rules/storeStatus';

interface HomeState {
  flags?: Readonly<Record<string, unknown>>;
  statuses?: StoreServiceStatuses;
  storeType?: string;
  isOrderingFlowEnabled: boolean;
  /**
   * Despite its name, this is true if the top-up section is switched on. Only stores that can't order stock see this
   * section.
   */
  isNewStore?: boolean;
}

const { IS_BUY_REWORK_HOMESCREEN_ENABLED, ESERVICES } = featureFlagKeys;

/** The sections that a store sees above its suppliers. */
export const getHomeSections = ({ flags, statuses = {}, storeType, isOrderingFlowEnabled, isNewStore }: HomeState) => {
  const hasEServices = isFeatureEnabled(flags, ESERVICES);
  const stories = isActive(statuses.FMCG);
  if (!envConfig.IS_NEW_HOME_SCREEN) {
    return {
      stories,
      buy: undefined,
      payAtSuppliers: !hasEServices,
      topUp: false,
      services: hasEServices,
      pay: false,
    };
  }
  const isShown = envConfig.IS_SHOW_ESERV_AND_WALLET;
  const isRework = isFeatureEnabled(flags, IS_BUY_REWORK_HOMESCREEN_ENABLED);
  const orders = isActive(statuses.ORDERS);
  const canOrder = isServiceableStores(storeType);
  const cannotOrder = isUnserviceableStores(storeType);
  const isBuying = isOrderingFlowEnabled && canOrder && !isBlocked(statuses.ORDERS);
  const buy = isRework ? ('lists' as const) : ('products' as const);
  return {
    stories,
    buy: isBuying ? buy : undefined,
    payAtSuppliers: !isRework && (isShown || (canOrder && orders) || cannotOrder),
    topUp: cannotOrder && !!isNewStore,
    services: isShown || cannotOrder || (orders && (canOrder || (hasEServices && isActive(statuses.TELCO)))),
    pay: isShown || (orders && canOrder),
  };
};

/** True if the store has suppliers from whom it can order. */
export const canOrderStock = (fmcgStatus: unknown, storeType: unknown) =>
  isActive(fmcgStatus) && isServiceableStores(storeType);
