import type { Biller, BillerCategory } from '@/contract/records/biller';
import type { LoadProvider, WalletProvider } from '@/contract/records/eServiceProvider';
import type { EServicesStatus } from '@/eservices/state/eServicesDataSlice';
import { getFilteredProviders, getServiceProviders, getSortedCategories, groupWallets } from './providerLists';

const network = (name: string, category: string) => ({ name, category }) as LoadProvider;
const biller = (name: string, biller_category_id: number | string, biller_category_name: string) =>
  ({ name, short_name: name.split(' ')[0], biller_category_id, biller_category_name }) as Biller;
const categories: BillerCategory[] = [
  { id: 101, name: 'Water', order: 3 },
  { id: 102, name: 'Electricity', order: 1 },
];
const services: EServicesStatus = {
  telco: {
    response: { list: [network('Huni', 'TELCO'), network('Larola', 'GAMING'), network('Film', 'GAMING,SUBSCRIPTION')] },
  },
  billers: { response: [biller('Tubig Central', 101, 'Water'), biller('ISLA Power', '102', 'Electricity')] },
  billersCategories: { response: categories },
};

test.each([
  ['load', { eServiceType: 'telco', category: 'TELCO' }, '', ['Huni']],
  ['games and films', { eServiceType: 'telco', category: 'GAMING' }, '', ['Larola', 'Film']],
  ['bills of one category', { eServiceType: 'billers', category: 'Water' }, '', ['Tubig Central']],
  [
    'bills whose category has its id as a text',
    { eServiceType: 'billers', category: 'Electricity' },
    '',
    ['ISLA Power'],
  ],
  ['a biller by its name in any case', { eServiceType: 'billers', isWithCategories: true }, 'isla', ['ISLA Power']],
  ['a biller by its category', { eServiceType: 'billers', isWithCategories: true }, 'water', ['Tubig Central']],
  ['nothing by the name of the open category', { eServiceType: 'billers', category: 'Water' }, 'water', []],
])('the list of providers has %s', (_, choice, typed, names) => {
  const found = getFilteredProviders(getServiceProviders(services, choice), typed, 'isWithCategories' in choice);
  expect(found?.map(({ name }) => name)).toEqual(names);
});

test('the entry for paying suppliers has its place among the categories', () => {
  expect(getSortedCategories(categories).map(({ name }) => name)).toEqual(['Electricity', 'Suppliers', 'Water']);
  expect(getSortedCategories([])).toEqual([]);
});

test('several options of one wallet are a group, but a single option isn’t', () => {
  const wallet = (name: string) => ({ name, header: name, wallet_id: name }) as WalletProvider;
  const [pitaka, store, kaban] = ['Pitaka', 'Pitaka Store', 'Kaban'].map(wallet) as [
    WalletProvider,
    WalletProvider,
    WalletProvider,
  ];
  const { list, group } = groupWallets([pitaka, store, kaban]);
  expect([list.map(({ name }) => name), group?.options.map(({ name }) => name)]).toEqual([
    ['Pitaka', 'Kaban'],
    ['Pitaka Store'],
  ]);
  expect(groupWallets([pitaka, kaban]).group).toBeUndefined();
});
