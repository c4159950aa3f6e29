import { getHeaderSections } from './headerSections';

const usual = {
  hasMerchant: true,
  isZentaro: true,
  isSimplifiedBrowsing: false,
  isSimplifiedOrdering: false,
  isNuro: false,
  areVouchersKnown: true,
  areMorningDealsShown: false,
};
const none = { hasMerchant: false, isZentaro: false };

test.each([
  ['the maker’s shop', {}, 'deliveryDate flashSale customLists vouchers orderAgain'],
  ['another supplier', { isZentaro: false }, 'deliveryDate orderAgain'],
  [
    'morning deals in place of vouchers',
    { areMorningDealsShown: true },
    'deliveryDate flashSale customLists orderAgain',
  ],
  ['vouchers still to come', { areVouchersKnown: false }, 'deliveryDate flashSale customLists orderAgain'],
  ['fewer steps', { isSimplifiedOrdering: true }, 'flashSale customLists vouchers'],
  ['no supplier in a simple catalog', { ...none, isSimplifiedBrowsing: true }, 'homeBanners orderAgain'],
  [
    'a supplier in a simple catalog',
    { isSimplifiedBrowsing: true },
    'deliveryDate flashSale customLists vouchers orderAgain',
  ],
  [
    'an edition with one shop',
    { ...none, isSimplifiedBrowsing: true, isNuro: true, areMorningDealsShown: true },
    'homeBanners customLists vouchers orderAgain',
  ],
])('the parts above the categories: %s', (_, header, expected) => {
  const sections = Object.entries(getHeaderSections({ ...usual, ...header }));
  expect(sections.flatMap(([name, isShown]) => (isShown ? name : [])).join(' ')).toBe(expected);
});
