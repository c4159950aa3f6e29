interface Header {
  /** One supplier is chosen. */
  hasMerchant: boolean;
  /** The maker delivers for it. */
  isZentaro: boolean;
  isSimplifiedBrowsing: boolean;
  isSimplifiedOrdering: boolean;
  isNuro: boolean;
  areVouchersKnown: boolean;
  /** They have vouchers of their own. */
  areMorningDealsShown: boolean;
}

/** What stands over the categories of a supplier, or of all. */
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
