import { BANNER_LOCATIONS, LOCATIONS, TYPES, WhatsNewSection } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { inLanguage, type Words } from '../../../settings';
import type { World } from '../../world';
import { ended, linkTo, makeTool, picture, running, smallPicture } from './tool';

const { MerchantSelection, OrderDashBoardActivity, BuyLandingPage } = screenNames;
const stories = BANNER_LOCATIONS.CRMStoriesHomepage;

const banners: [name: Words | string, art: string, places: string[], link?: string, when?: typeof running][] = [
  ['7 AM deals', 'morning-deals', [MerchantSelection, OrderDashBoardActivity], linkTo('seven-am-deals')],
  [['Inumin, kada case', 'Drinks by the case'], 'drinks', [MerchantSelection, BuyLandingPage], linkTo('merchant?id=4')],
  [['Kape sa tag-ulan', 'Coffee for the rainy days'], 'coffee', [MerchantSelection, BuyLandingPage]],
  ['Last week', 'snacks', [MerchantSelection], linkTo('cart'), ended],
  [['Lahat para sa kusina', 'All for the kitchen'], 'cans', [`Kanto Supply_${OrderDashBoardActivity}`]],
  ['Deals', 'morning-deals', [stories], linkTo('super-deals')],
  [['Merienda', 'Snacks'], 'snacks', [stories], linkTo('custom-list?id=331')],
  ['Load', 'load', [stories], linkTo('services-telco')],
  ['Bills', 'bills', [stories], linkTo('services-bill-payments')],
  ['Top up', 'top-up', [stories], linkTo('tokara-top-up?id=1')],
  [['Inumin', 'Drinks'], 'drinks', [stories], linkTo('merchant?id=4')],
];

const newsPlaces = [LOCATIONS.HOMESCREEN, WhatsNewSection.location.buyLandingPage];
const news: [name: Words, text: Words, art: string, link?: string][] = [
  [
    ['7 AM deals', '7 AM deals'],
    ['Hanggang 15% off, hanggang 9 AM', 'Up to 15% off until 9 AM'],
    'morning-deals',
    linkTo('seven-am-deals'),
  ],
  [
    ['Magbayad sa supplier', 'Pay your suppliers'],
    ['Gamit ang Wallet o Ledra', 'With your Wallet or Ledra'],
    'pay',
    linkTo('pay-suppliers'),
  ],
  [['Magbenta ng load', 'Sell load'], ['Kumita sa bawat benta', 'Earn on each sale'], 'load', linkTo('services-telco')],
  [
    ['Bayad bills', 'Pay bills'],
    ['Kuryente, tubig, internet', 'Light, water, internet'],
    'bills',
    linkTo('services-bill-payments'),
  ],
  [
    ['Mag-top up', 'Top up'],
    ['Sa e-wallet o sa rider', 'By e-wallet or with the rider'],
    'top-up',
    linkTo('tokara-top-up?id=1'),
  ],
  [
    ['Inumin, kada case', 'Drinks by the case'],
    ['Mula sa Tala Beverages', 'From Tala Beverages'],
    'drinks',
    linkTo('merchant?id=4'),
  ],
];

/** Banners on the app's screens. A press opens another screen. */
export const bannersIn = (world: World): MarketingToolRecord[] => {
  const tile = (id: string, name: string, text: string, art: string, redirect = '', fields = {}, when = running) =>
    makeTool(
      world,
      when,
      { id, type: TYPES.WHATS_NEW, name, description: name, location: newsPlaces, ...fields },
      { image: smallPicture(art), subtext: text, redirect },
    );
  const services = (id: string, merchant: string, art: string, when = running) => {
    const name = inLanguage(world, ['Magbenta ng load at bills', 'Sell load and pay bills']);
    return makeTool(
      world,
      when,
      { id, type: TYPES.E_KALYO_BANNER, name, merchant },
      { duridu_banner_image: picture(art, name), redirection_countdown_time: 15 },
    );
  };
  return [
    ...banners.map(([words, art, location, redirect, when = running], index) => {
      const name = inLanguage(world, words);
      return makeTool(
        world,
        when,
        { id: `${361 + index}`, type: TYPES.GENERIC_BANNER, name, location, priority: index + 1 },
        // The app writes the name below the picture of a story, so the picture itself has no words.
        { image: location.includes(stories) ? smallPicture(art) : picture(art, name), redirect },
      );
    }),
    ...news.map(([name, text, art, link], index) =>
      tile(index ? `${380 + index}` : '34', inLanguage(world, name), inLanguage(world, text), art, link, {
        priority: index + 1,
      }),
    ),
    tile('387', 'Soon', 'Not yet', 'care', '', { is_active: false }),
    tile('388', 'Last week', 'Over', 'care', '', {}, ended),
    services('391', '', 'snacks'),
    services('392', '2', 'cans'),
    services('393', '', 'care', ended),
  ];
};
