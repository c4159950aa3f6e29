import { fullStorySlice } from '@/analytics/state/fullStorySlice';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import type { FeatureSlice } from '@/core/feature';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { inAppLinkSlice } from '@/core/state/inAppLinkSlice';
import { transactionSlice } from '@/services/state/transactionSlice';
import { unauthorizedSlice } from '@/services/state/unauthorizedSlice';
import { activeMetaDataSlice } from '@/ui/state/activeMetaDataSlice';

/** The slices that belong to no feature. */
export const frameState: readonly FeatureSlice[] = [
  { slice: featureFlagsSlice, saved: true, outlivesSignOut: true },
  { slice: inAppLinkSlice },
  { slice: transactionSlice },
  { slice: unauthorizedSlice },
  { slice: screensHistorySlice, outlivesSignOut: true },
  { slice: fullStorySlice, outlivesSignOut: true },
  { slice: activeMetaDataSlice },
];
