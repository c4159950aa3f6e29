import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { ProductRecord } from '@/contract/records/product';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { isHidden } from './stock';

// This file reads a setting of the app. The price rules also run outside the app, so they must not use this file.

/** True if the app marks products as out of stock. To know if a product can be ordered, use `isHidden`. */
export const isOOSEnabled = (_merchantId?: string) => isFlagEnabled(featureFlagKeys.IS_OOS_ALL_ENABLED);

/** True if a pack is shown as out of stock. */
export const isSKUConfigOOS = (pack: Partial<ProductRecord>) =>
  ((pack.isHide ?? '1') === '1' || isHidden(pack)) && isOOSEnabled(pack.merchant_id);
