import type { Palette } from '@/ui/theme/palette';

interface PriceState {
  outOfStockColor?: string;
  idealStateColor?: string;
  hasPriceMovement?: boolean;
  isOutOfStock?: boolean;
  appTheme?: Partial<Palette>;
  isSurge?: boolean;
  isRollback?: boolean;
}

/** Red for a price that went up, teal for one that went down, and grey for what can't be had. */
export const getPriceTextColor = ({
  outOfStockColor = '',
  idealStateColor = '',
  hasPriceMovement = false,
  isOutOfStock = false,
  appTheme = {},
  isSurge = false,
  isRollback = false,
}: PriceState) => {
  if (isOutOfStock) return outOfStockColor;
  if (hasPriceMovement && isSurge) return appTheme.negativeText ?? '';
  if (hasPriceMovement && isRollback) return appTheme.positiveText ?? '';
  return idealStateColor;
};
