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

/** Red for a price that has gone up, teal for one that has gone down, and grey for a product that can't be ordered. */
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
