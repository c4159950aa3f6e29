import { storageKeys } from '@/contract/names/storageKeys';
import { tier } from '@/contract/records/loyalty';
import { keyValueStore } from '@/core/keyValueStore';
import type { Palette } from '@/ui/theme/palette';

export const isGoldTier = (code?: string) => code === tier.GOLD.code;

/** The colour of the open account tab for the gold and the silver tier. For all others, this is empty. */
export const generateAccountTabColor = (code = '', theme: Partial<Palette> = {}) => {
  if (isGoldTier(code)) return tier.GOLD.tabColor;
  return code === tier.SILVER.code ? (theme.primaryBase ?? tier.SILVER.tabColor) : '';
};

interface LoyaltyTier {
  tier?: { code?: string; iconColor?: string };
}

export const storedTierColor = (theme: Palette) => {
  const { code, iconColor } = keyValueStore.getJSONObject<LoyaltyTier>(storageKeys.LOYALTY_STATUS).tier ?? {};
  return generateAccountTabColor(code, theme) || iconColor;
};
