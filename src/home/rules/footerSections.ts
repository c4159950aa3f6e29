import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { isBrivo } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { isServiceableStores, isUnserviceableStores } from '@/profile/rules/storeStatus';

type Section =
  | 'suggestions'
  | 'payAtSuppliers'
  | 'banners'
  | 'bills'
  | 'transactions'
  | 'categories'
  | 'tools'
  | 'vouchers'
  | 'news'
  | 'lists'
  | 'questions';

/** The sections that a store sees below its suppliers. */
export const getFooterSections = (
  flags?: Readonly<Record<string, unknown>>,
  storeType?: string,
): Partial<Record<Section, boolean>> => {
  const isOn = (key: keyof typeof featureFlagKeys) => isFeatureEnabled(flags, featureFlagKeys[key]);
  const news = isOn('MARKETING_TOOLS');
  const transactions = isOn('IS_RECENT_TRANSACTIONS_ENABLED');
  if (envConfig.IS_NEW_HOME_SCREEN) {
    const hasOwn = isUnserviceableStores(storeType) || (isServiceableStores(storeType) && transactions);
    return { banners: news, transactions: news && hasOwn, news };
  }
  return {
    suggestions: isOn('VUDARUR_ORDERING_FLOW'),
    payAtSuppliers: isBrivo(),
    banners: true,
    bills: isOn('IS_OUTSTANDING_BILLS_ENABLED'),
    transactions,
    categories: isOn('SIMPLIFY_BROWSING') && isOn('VUDARUR_ORDERING_FLOW'),
    tools: isOn('MANAGE_STORE'),
    vouchers: isOn('VOUCHERS'),
    news,
    lists: true,
    questions: isOn('DRIP_QUESTION'),
  };
};
