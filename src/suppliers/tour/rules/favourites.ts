import type { PaySupplier } from '@/contract/records/supplier';

export const mostFavourites = 3;

/**
 * The favourites after the owner has pressed a supplier. A favourite is removed. Another supplier is added if there is
 * room.
 */
export const toggleFavourite = (chosen: readonly PaySupplier[], supplier: PaySupplier) => {
  const others = chosen.filter(({ sid }) => sid !== supplier.sid);
  if (others.length < chosen.length) return others;
  return chosen.length < mostFavourites ? [...chosen, supplier] : chosen;
};
