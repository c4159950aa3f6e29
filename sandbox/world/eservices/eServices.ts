import { telcoCategories } from '@/contract/eServices';
import type { DigitalProvider, LoadProduct, LoadProvider } from '@/contract/records/eServiceProvider';
import { inLanguage, type Words } from '../../settings';
import { slug } from '../catalog/slug';
import { atNewPrice } from '../newPrices';
import { perWorld, type World } from '../world';

const logo = (name: string) => `/pictures/providers/${slug(name)}.svg`;

const goodFor = (days: number): Words => [`Magagamit nang ${days} araw`, `Good for ${days} days`];
const atOnce: Words = ['Papasok agad', 'Arrives at once'];
const onePhone: Words = ['Isang phone', 'One phone'];

const plans: [name: string, description: Words, price: number][] = [
  ['Regular 50', goodFor(15), 50],
  [
    'Text All 20',
    ['Walang limit na text sa lahat ng network, 1 araw', 'Unlimited texts to all networks for 1 day'],
    20,
  ],
  ['Data 99', ['8 GB sa lahat ng site, 7 araw', '8 GB for all sites, 7 days'], 99],
  [
    'All-in 149',
    [
      '12 GB, walang limit na tawag at text sa lahat ng network nang 7 araw, may 1 GB bawat araw para sa video',
      '12 GB, unlimited calls and texts to all networks for 7 days, with 1 GB a day for videos',
    ],
    149,
  ],
  ['Study 60', ['3 GB para sa pag-aaral, 3 araw', '3 GB for school sites, 3 days'], 60],
  ['Regular 100', goodFor(30), 100],
  ['Data 299', ['24 GB sa lahat ng site, 30 araw', '24 GB for all sites, 30 days'], 299],
  ['Regular 300', goodFor(60), 300],
  ['Regular 500', goodFor(90), 500],
];

const codes: typeof plans = [
  ['100 Diamonds', atOnce, 50],
  ['220 Diamonds', atOnce, 100],
  ['Weekly pass', ['May bonus nang 7 araw', 'Bonuses for 7 days'], 99],
  ['1,200 Diamonds', atOnce, 499],
];
const films: typeof plans = [
  ['Mobile, 7 days', onePhone, 69],
  ['Mobile, 30 days', onePhone, 199],
  ['Family, 30 days', ['Hanggang apat na screen', 'Up to four screens'], 399],
];

type Seed = Omit<LoadProduct, 'description'> & { description: Words };

const productsOf = ({ key: network, id: number, category }: LoadProvider): Seed[] =>
  (category === GAMING ? codes : category === SUBSCRIPTION ? films : plans).map(
    ([display_name, description, face_value], index) => ({
      id: number * 100 + index,
      code: `${network}${face_value}${index}`,
      display_name,
      description,
      face_value,
      status: 1,
      plan_type: display_name.startsWith('Regular') ? 'REGULAR' : 'PROMO',
      rebates: {
        pmora: { rebate_value: Math.round(face_value * 3) / 100 },
        vlora: { rebate_value: Math.round(face_value) / 100 },
      },
    }),
  );

const { TELCO, GAMING, SUBSCRIPTION } = telcoCategories;

const loadAndData: Words = ['Load at data', 'Load and data'];

const loadSellers: [key: string, name: string, category: string, subtext: Words, sample?: string][] = [
  ['HUNI', 'Huni', TELCO, loadAndData],
  ['SAGAP', 'Sagap', TELCO, ['Load, data at tawag', 'Load, data and calls']],
  ['DITSA', 'Ditsa', TELCO, loadAndData],
  ['LAROLA', 'Larola Games', GAMING, ['Gaming pins', 'Gaming pins'], '1234567890'],
  ['DWELO', 'Dwelo Arena', GAMING, ['Diamonds', 'Diamonds'], 'DW-12345678'],
  ['PANOODIN', 'Panoodin', SUBSCRIPTION, ['Pelikula', 'Movies'], 'PN123456789'],
  ['BAGAL', 'Bagal Mobile', TELCO, loadAndData],
  ['HINTO', 'Hinto Mobile', TELCO, loadAndData],
];

/** Tests use these two networks: the first one is slow to deliver load, and the second one is down. */
export const slowNetwork = 'BAGAL';
const downNetwork = 'HINTO';

/** All providers that sell load or codes: mobile networks, games and films. */
const loadProviders: LoadProvider[] = loadSellers.map(([key, name, category, , sample], index) => ({
  id: index + 1,
  key,
  name,
  category,
  status: key === downNetwork ? '0' : '1',
  image_url: logo(name),
  is_mobile_number: sample === undefined,
  sample_format: sample,
}));

/**
 * The providers with their text in the app's language. A test can change a provider, for example so that its network is
 * down.
 */
export const loadProvidersOf = perWorld((world) =>
  loadProviders.map((provider, index) => ({ ...provider, subtext: inLanguage(world, loadSellers[index]?.[3] ?? '') })),
);

/** The products of each provider. The key is the provider's `key`. */
const loadProducts = Object.fromEntries(loadProviders.map((provider) => [provider.key, productsOf(provider)]));

export const loadProductsOf = (world: World, network = ''): LoadProduct[] =>
  (loadProducts[network] ?? []).map((product) => ({
    ...atNewPrice(world, `load-${product.id}`, product),
    description: inLanguage(world, product.description),
  }));

export const digitalProviders: (DigitalProvider & { status: string })[] = ['Konekta WiFi', 'Bilis WiFi'].map(
  (name, index) => ({
    id: index + 1,
    name,
    status: '1',
    image_url: logo(name),
    isActive: true,
    isBlocked: false,
  }),
);

const digitalProducts = digitalProviders.flatMap(({ id: providerId }) =>
  (
    [
      ['24 hours', 50],
      ['3 days', 100],
      ['30 days', 300],
    ] as const
  ).map(([name, price]) => ({ sku: `D${providerId}-${price}`, providerId, name, price })),
);

/** The codes for WiFi that a store can sell. */
export const digitalProductsOf = (world: World) =>
  digitalProducts.map((product) => atNewPrice(world, `digital-${product.sku}`, product));
