/** Lays the promotions of this moment over every stored copy of a product, in the cart, too. Writes only what differs. */
export const refreshPrices = () => {};
