import { createTexts } from '@/core/texts';

/** For example "2 boxes of 24". */
const inEnglish = (quantity: number, pack: string) =>
  `${quantity} ${quantity === 1 ? pack : pack.replace(/^[a-z]+/i, (unit) => unit + (/(s|x|ch|sh)$/.test(unit) ? 'es' : 's'))}`;
const inFilipino = (quantity: number, pack: string) => `${quantity} ${pack === 'piece' ? 'piraso' : pack}`;

export const texts = createTexts({
  // Prices
  NAG_TAAS_ANG_PRESYO: ['Tumaas ang presyo', 'Price went up'],
  PRESYO_ROLLBACK: ['ang ibinaba', 'rollback'],
  VIEW_PRICES: ['Tingnan', 'See prices'],
  PER: ['per', 'per'],
  BEFORE: ['dati', 'before'],
  /** Stands after the name of a pack. */
  SOLD_OUT: ['ubos na', 'sold out'],
  percentOff: [(rate: unknown) => `${rate}% off`, (rate: unknown) => `${rate}% off`],
  back: [(amount: string) => `${amount} balik`, (amount: string) => `${amount} back`],

  // Cards
  ADDING: ['Idinadagdag…', 'Adding…'],
  ADD_TO_CART_SMALL: ['Idagdag', 'Add to cart'],
  packs: [inFilipino, inEnglish],
  // The no-break space keeps the last two words together if the text needs two lines.
  inCart: [
    (quantity: number, unit: string) => `${inFilipino(quantity, unit)} sa\u00a0cart`,
    (quantity: number, unit: string) => `${inEnglish(quantity, unit)} in\u00a0cart`,
  ],
  ITEM: ['item', 'item'],
  KONTI_NA_LANG: ['Konti na lang', 'Only a few left'],
  SPONSORED: ['Sponsored', 'Sponsored'],
  VIEW_IN_OTHER_SHOPS: ['Tingnan sa ibang supplier', 'See other suppliers'],
  COMPARE_PRICES: ['Ikumpara ang presyo', 'Compare prices'],
  RESTOCKING: ['Nire-restock', 'Restocking'],

  // Shown above a list
  BEST_SELLERS: ['Pinakamabenta', 'Best sellers'],
  OFFLINE_GO_ONLINE_FOR_LATEST_PRICES: [
    'Offline ka. Mag-online para sa bagong presyo.',
    'You are offline. Go online for the latest prices.',
  ],
  LOADING_ANG_PRESYO: ['Kinukuha ang bagong presyo…', 'Getting the latest prices…'],
  otherProducts: [(category: string) => `Iba pang ${category}`, (category: string) => `Other ${category} products`],
  ENDS_IN: ['Matatapos sa', 'Ends in'],
  ENDS_IN_DOTS: ['Matatapos sa:', 'Ends in:'],
  DAYS: ['araw', 'days'],
  HR: ['oras', 'hr'],
  MIN: ['min', 'min'],
  SEC: ['seg', 'sec'],
  daysLeft: [(days: number) => `${days} araw na lang`, (days: number) => `${days} ${days === 1 ? 'day' : 'days'} left`],

  // For empty lists and the ends of lists
  PRODUCTS_SHELF_EMPTY_MESSAGE1: ['Wala pang laman dito', 'Nothing here yet'],
  PRODUCTS_SHELF_EMPTY_MESSAGE2: ['Tingnan muna ang mga super deal.', 'Have a look at the super deals.'],
  VIEW_SUPER_DEALS: ['Tingnan ang super deals', 'See super deals'],
  CURRENTLY_RESTOCKING: ['Nire-restock pa', 'Being restocked'],
  UBOS_KASI_MABENTA: ['Naubos kasi mabenta. Babalik din ang mga ito.', 'These sell fast. They will be back.'],

  // Categories
  FEATURED: ['Mga patok', 'Featured'],
  MY_TOP_ITEMS: ['Mga madalas mong i-order', 'My top items'],
  VIEW_MORE_CATEGORIES: ['Tingnan ang iba pang kategorya', 'See more categories'],

  // Recommendations
  RECOMMENDED_CATEGORIES_FOR_YOU: ['Mga kategoryang para sa iyo', 'Categories for you'],
  RECOMMENDED_PRODUCTS: ['Mga produktong para sa iyo', 'Products for you'],
  VIEW_MORE_RECO_CATEGORIES: ['Lahat ng kategorya', 'All categories'],
  ADD_FROM_OUR_SUGGESTIONS: ['Mga mungkahi para sa tindahan mo', 'Add from our suggestions'],
  CART_BONUS_ITEMS: ['ang mga may Cart Bonus', 'Cart Bonus items'],
  BUY_VUDARUR: ['Umorder ng paninda', 'Order stock'],
  /** For a narrow button. */
  FIND: ['Hanap', 'Search'],
  VIEW_700_MORE_VUDARUR: ['Tingnan ang iba pang produkto', 'See more products'],
  NEW_BUY_LANDING_PAGE_RECO: ['Idagdag para sa Cart Bonus', 'Add these for your Cart Bonus'],
  NEW_PRE_CHECKOUT_UPTRADE: ['Kulang na lang ito para sa Cart Bonus', 'Add one of these to reach your Cart Bonus'],

  // Search
  RECENT_SEARCHES: ['Mga huling hinanap', 'Recent searches'],
  BRANDS: ['Mga brand', 'Brands'],
  CATEGORIES: ['Mga kategorya', 'Categories'],
  PRODUCTS: ['Mga produkto', 'Products'],
  RECOMMENDED: ['Para sa iyo', 'Recommended'],
  LOWEST_PRICE: ['Pinakamura', 'Lowest price'],

  // Lists on the home screen
  VIEW_ALL_PRODUCTS: ['Lahat ng produkto', 'All products'],
  GET_BY: ['Darating sa', 'Get it by'],

  // The survey of brands
  SURVEY_SCREEN_HEADER: ['Anong mga brand ang binebenta mo?', 'Which brands do you sell?'],
  SURVEY_SCREEN_SUB_HEADER: ['Uunahin naming ipakita ang mga ito.', 'We will show you these first.'],
  SURVEY_SCREEN_BUTTON: ['Laktawan muna', 'Skip for now'],
});
