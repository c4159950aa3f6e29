import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { ProductRecord } from '@/contract/records/product';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { isHidden } from './stock';

// This file reads a setting of the app. The price rules also run outside the app, so they must not use this file.

/** True if products out of stock are shown as such, for all suppliers. It doesn't say which products can be ordered. */
export const isOOSEnabled = (_merchantId?: string) => isFlagEnabled(featureFlagKeys.IS_OOS_ALL_ENABLED);

/** True if a pack is shown as out of stock. */
export const isSKUConfigOOS = (pack: Partial<ProductRecord>) =>
  ((pack.isHide ?? '1') === '1' || isHidden(pack)) && isOOSEnabled(pack.merchant_id);
