import type { StoreTier } from '@/contract/records/profile';
import type { Palette } from '@/ui/theme/palette';
import { tierNameOf } from './tiers';

export const getColors = (tier: StoreTier | null | undefined, theme: Palette) => {
  const name = tierNameOf(tier);
  return { start: theme[`${name}GradientStart`], end: theme[`${name}GradientEnd`], icon: theme[`${name}TierIcon`] };
};
