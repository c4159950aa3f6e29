import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { ProductRecord } from '@/contract/records/product';
import { envConfig } from '@/core/settings/envConfig';
import { getFooterSections } from '@/home/rules/footerSections';
import { getSuggestionKind, isViewAll, sliceArray } from './suggestionBlocks';

const products = (count: number) => Array.from({ length: count }, (_, id) => ({ id: String(id) }) as ProductRecord);

test.each([
  [0, ''],
  [10, '10'],
  [11, '10 1'],
  [12, '10 2+'],
  [19, '10 9+'],
  [25, '10 9+'],
])('%i suggested products fill pages of %s, where + is a link to all products', (count, expected) => {
  const pages = sliceArray(products(count), 10).map((page) => {
    const shown = page.filter((entry) => !isViewAll(entry));
    return `${shown.length}${shown.length < page.length ? '+' : ''}`;
  });
  expect(pages.join(' ')).toBe(expected);
});

test.each([
  ['Zentaro', 'order_again', 'products'],
  ['Zentaro', 'reco_for_you', 'products'],
  ['Crumbo', 'reco_for_you', undefined],
  ['Crumbo', '7am_flash_sale', 'deals'],
  ['Zentaro', 'toString', undefined],
  ['Zentaro', undefined, undefined],
])('%s shows a block of the type %s as %s', (edition, type, expected) => {
  jest.replaceProperty(envConfig, 'app', edition as never);
  expect(getSuggestionKind({ type })).toBe(expected);
});

test('sections of the classic home have their own flags, and all sections of the new home need the flag for news', () => {
  const { VUDARUR_ORDERING_FLOW, MANAGE_STORE, VOUCHERS, MARKETING_TOOLS, IS_RECENT_TRANSACTIONS_ENABLED } =
    featureFlagKeys;
  const shown = (isNew: boolean, ...flags: string[]) => {
    jest.replaceProperty(envConfig, 'IS_NEW_HOME_SCREEN', isNew as never);
    const sections = Object.entries(getFooterSections(Object.fromEntries(flags.map((flag) => [flag, true]))));
    return sections.flatMap(([name, isShown]) => (isShown ? name : [])).join(' ');
  };
  expect(shown(true, VUDARUR_ORDERING_FLOW, MANAGE_STORE, VOUCHERS)).toBe('');
  expect(shown(true, MARKETING_TOOLS)).toBe('banners news');
  expect(shown(true, MARKETING_TOOLS, IS_RECENT_TRANSACTIONS_ENABLED)).toBe('banners news');
  expect(shown(false)).toBe('banners lists');
  expect(shown(false, IS_RECENT_TRANSACTIONS_ENABLED)).toBe('banners transactions lists');
  expect(shown(false, VUDARUR_ORDERING_FLOW, MANAGE_STORE)).toBe('suggestions banners tools lists');
});

test.each([
  ['NORMAL', true, true],
  ['NORMAL', false, false],
  ['ESERV', false, true],
  ['LD3', false, true],
  [undefined, true, false],
])(
  'the new home of a store of the type %s, with the flag for transactions %s, shows the last transactions: %s',
  (type, flag, expected) => {
    jest.replaceProperty(envConfig, 'IS_NEW_HOME_SCREEN', true as never);
    const { MARKETING_TOOLS, IS_RECENT_TRANSACTIONS_ENABLED } = featureFlagKeys;
    const flags = { [MARKETING_TOOLS]: true, [IS_RECENT_TRANSACTIONS_ENABLED]: flag };
    expect(getFooterSections(flags, type).transactions).toBe(expected);
  },
);
