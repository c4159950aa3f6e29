import type { StoreTier } from '@/contract/records/profile';
import type { Palette } from '@/ui/theme/palette';
import type { TierName } from './accountUpgradeConstants';

/** The colours of a tier; of bronze, when it isn't known. */
export const getColors = (tier: StoreTier | null | undefined, theme: Palette) => {
  const name = (`${tier?.name}TierIcon` in theme ? tier?.name : 'BRONZE') as TierName;
  return { start: theme[`${name}GradientStart`], end: theme[`${name}GradientEnd`], icon: theme[`${name}TierIcon`] };
};
