import type { PaySupplier } from '@/contract/records/supplier';

export const mostFavourites = 3;

/** Removes the supplier if it is already a favourite. Otherwise, adds it to the favourites if there is room. */
export const toggleFavourite = (chosen: readonly PaySupplier[], supplier: PaySupplier) => {
  const others = chosen.filter(({ sid }) => sid !== supplier.sid);
  if (others.length < chosen.length) return others;
  return chosen.length < mostFavourites ? [...chosen, supplier] : chosen;
};
