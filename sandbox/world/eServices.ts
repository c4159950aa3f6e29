/** What a store sells besides goods. Every name is made up. */

interface LoadProduct {
  id: number;
  code: string;
  display_name: string;
  description: string;
  /** Pesos. */
  face_value: number;
  status: 1 | 0;
  plan_type: 'REGULAR' | 'PROMO';
  /** Pesos back, by what the store pays with: coins or credit. */
  rebates: { pmora: { rebate_value: number }; vlora: { rebate_value: number } };
}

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

const productsOf = (network: string, number: number): LoadProduct[] =>
  plans.map(([display_name, description, face_value], index) => ({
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
  }));

/** Mobile networks with their load products. */
export const networks = [
  { key: 'HUNI', name: 'Huni', prefixes: ['0918', '0919', '0920'] },
  { key: 'SAGAP', name: 'Sagap', prefixes: ['0917', '0905', '0906'] },
  { key: 'DITSA', name: 'Ditsa', prefixes: ['0991', '0992'] },
].map((network, index) => ({
  ...network,
  id: index + 1,
  category: 'telco',
  status: '1',
  image: '',
  is_mobile_number: true,
  skus: productsOf(network.key, index + 1),
}));

export const billerCategories = ['Electricity', 'Water', 'Internet', 'Loans', 'Government'].map((name, index) => ({
  id: index + 1,
  name,
  image: '',
  rank: index + 1,
}));

const billerNames: [name: string, category: number][] = [
  ['Liwanag Electric', 1],
  ['Isla Power', 1],
  ['Tubig Central', 2],
  ['Konekta Fiber', 3],
  ['Bilis Internet', 3],
  ['Hulugan Finance', 4],
  ['Sosyal Fund', 5],
  ['Kalusugan Fund', 5],
];

export const billers = billerNames.map(([name, category_id], index) => ({
  id: index + 1,
  name,
  category_id,
  image: '',
  service_fee: 10,
}));

/** Suppliers that take payments as billers do. */
export const suppliers = ['Kanto Supply', 'Tala Beverages'].map((name, index) => ({
  id: 101 + index,
  name,
  image: '',
}));

export const wallets = ['Pitaka', 'Kaban'].map((name, index) => ({
  id: index + 1,
  name,
  status: '1',
  image: '',
  processing_fee: 5,
}));

export const digitalProviders = ['Larola Games', 'Panoodin'].map((name, index) => ({
  id: index + 1,
  name,
  status: '1',
  image: '',
}));

/** Codes for games and films, by provider. */
export const digitalProducts = digitalProviders.flatMap(({ id: providerId }) =>
  [50, 100, 300].map((price) => ({ sku: `D${providerId}-${price}`, providerId, name: `₱${price}`, price })),
);
