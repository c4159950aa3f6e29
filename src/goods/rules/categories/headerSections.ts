interface Header {
  /** True if the owner has chosen one supplier. */
  hasMerchant: boolean;
  /** True if the app's maker delivers the supplier's goods. */
  isZentaro: boolean;
  isSimplifiedBrowsing: boolean;
  isSimplifiedOrdering: boolean;
  isNuro: boolean;
  areVouchersKnown: boolean;
  /** If true, the vouchers are hidden, because the banner of the morning deals shows its own vouchers. */
  areMorningDealsShown: boolean;
}

/** Decides which parts are shown above the categories of one supplier, or of all suppliers. */
export const getHeaderSections = ({
  hasMerchant,
  isZentaro,
  isSimplifiedBrowsing,
  isSimplifiedOrdering,
  isNuro,
  areVouchersKnown,
  areMorningDealsShown,
}: Header) => {
  const isShort = isSimplifiedBrowsing && !hasMerchant;
  const hasOffers = isZentaro && !isShort;
  return {
    homeBanners: isShort,
    deliveryDate: hasMerchant && !isSimplifiedOrdering,
    flashSale: hasOffers,
    customLists: hasOffers || isNuro,
    vouchers: (hasOffers && areVouchersKnown && !areMorningDealsShown) || isNuro,
    orderAgain: !isSimplifiedOrdering,
  };
};
