import { telcoCategories } from '@/contract/eServices';
import type { DigitalProvider, LoadProduct, LoadProvider } from '@/contract/records/eServiceProvider';
import { inLanguage, type Words } from '../../settings';
import { slug } from '../catalog/slug';
import { perWorld } from '../world';

/** What a store sells besides goods. Every name is made up; pictures stand as paths of this server. */

const logo = (name: string) => `/pictures/providers/${slug(name)}.svg`;

const plans: [name: string, description: string, price: number][] = [
  ['Regular 50', 'Good for 15 days', 50],
  ['Text All 20', 'Unlimited texts to all networks for 1 day', 20],
  ['Data 99', '8 GB for all sites, 7 days', 99],
  ['All-in 149', '12 GB, unlimited calls and texts to all networks for 7 days, with 1 GB a day for videos', 149],
  ['Study 60', '3 GB for school sites, 3 days', 60],
  ['Regular 100', 'Good for 30 days', 100],
  ['Data 299', '24 GB for all sites, 30 days', 299],
  ['Regular 300', 'Good for 60 days', 300],
  ['Regular 500', 'Good for 90 days', 500],
];

const codes: typeof plans = [
  ['100 Diamonds', 'Arrives at once', 50],
  ['220 Diamonds', 'Arrives at once', 100],
  ['Weekly pass', 'Bonuses for 7 days', 99],
  ['1,200 Diamonds', 'Arrives at once', 499],
];
const films: typeof plans = [
  ['Mobile, 7 days', 'One phone', 69],
  ['Mobile, 30 days', 'One phone', 199],
  ['Family, 30 days', 'Up to four screens', 399],
];

const productsOf = ({ key: network, id: number, category }: LoadProvider): LoadProduct[] =>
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

/** A network whose load takes its time, and one that is down. */
export const slowNetwork = 'BAGAL';
const downNetwork = 'HINTO';

/** Mobile networks, and makers of games and films. */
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

/** The same in one world, where each can go down. */
export const loadProvidersOf = perWorld((world) =>
  loadProviders.map((provider, index) => ({ ...provider, subtext: inLanguage(world, loadSellers[index]?.[3] ?? '') })),
);

/** By the key of who sells them. */
export const loadProducts = Object.fromEntries(loadProviders.map((provider) => [provider.key, productsOf(provider)]));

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

/** Codes for WiFi, by provider. */
export const digitalProducts = digitalProviders.flatMap(({ id: providerId }) =>
  (
    [
      ['24 hours', 50],
      ['3 days', 100],
      ['30 days', 300],
    ] as const
  ).map(([name, price]) => ({ sku: `D${providerId}-${price}`, providerId, name, price })),
);
