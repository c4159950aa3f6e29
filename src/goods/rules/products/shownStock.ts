import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { ProductRecord } from '@/contract/records/product';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { isHidden } from './stock';

// What is out of stock may look like the rest. Prices, which are worked out apart from the app, too, don't ask for that.

/** Whether what is out of stock is shown as such, for all suppliers alike. It doesn't say what can be ordered. */
export const isOOSEnabled = (_merchantId?: string) => isFlagEnabled(featureFlagKeys.IS_OOS_ALL_ENABLED);

/** One pack shows as out of stock. */
export const isSKUConfigOOS = (pack: Partial<ProductRecord>) =>
  ((pack.isHide ?? '1') === '1' || isHidden(pack)) && isOOSEnabled(pack.merchant_id);
