import type { CategoryRecord } from '@/contract/records/category';
import type { Words } from '../../settings';
import { brands } from './brands';
import { merchants } from './merchants';
import { slug } from './slug';

/** The large groups, each with its colour and its categories. */
const groups: Record<string, { colour: string; categories: string[] }> = {
  Food: {
    colour: '#FFEBDF',
    categories: [
      'Noodles',
      'Canned goods',
      'Rice',
      'Eggs',
      'Frozen food',
      'Dry goods',
      'Snacks',
      'Biscuits',
      'Sweets',
      'Spreads',
    ],
  },
  Drinks: {
    colour: '#E4F1FB',
    categories: ['Coffee', 'Milk', 'Soft drinks', 'Water', 'Juice', 'Powdered drinks', 'Energy drinks', 'Liquor'],
  },
  Cooking: { colour: '#FFF4DC', categories: ['Sauces', 'Cooking oil', 'Sugar and salt', 'Seasoning'] },
  'Home and care': {
    colour: '#CFF1EC',
    categories: ['Laundry', 'Bath soap', 'Hair care', 'Oral care', 'Household'],
  },
};

const inFilipino: Record<string, string> = {
  Food: 'Pagkain',
  Drinks: 'Inumin',
  Cooking: 'Pangluto',
  'Home and care': 'Bahay at katawan',
  'Canned goods': 'De-lata',
  Rice: 'Bigas',
  Eggs: 'Itlog',
  'Dry goods': 'Tuyong paninda',
  Snacks: 'Chichirya',
  Biscuits: 'Biskwit',
  Sweets: 'Kendi',
  Spreads: 'Palaman',
  Coffee: 'Kape',
  Milk: 'Gatas',
  Water: 'Tubig',
  Liquor: 'Alak',
  Sauces: 'Sawsawan',
  'Cooking oil': 'Mantika',
  'Sugar and salt': 'Asukal at asin',
  Seasoning: 'Pampalasa',
  Laundry: 'Panlaba',
  'Bath soap': 'Sabon',
  'Hair care': 'Para sa buhok',
  'Oral care': 'Para sa ngipin',
  Household: 'Gamit sa bahay',
  'New arrivals': 'Bagong dating',
};

/** The name in Filipino and in English. Many names, such as those of brands, are the same in both. */
export const categoryName = (name = ''): Words => [inFilipino[name] ?? name, name];

/** Categories whose goods are sold only to adults. */
const ageRestricted = ['Liquor'];

export const ageDisclaimer = {
  info: ['Para sa 18 pataas', 'For 18 and older'],
  header: ['18 ka na ba?', 'Are you 18 or older?'],
  description: ['Bawal magbenta ng alak sa menor de edad.', 'Selling liquor to minors is against the law.'],
  confirmation: ['Oo, 18 na ako', 'Yes, I am'],
} as const;

const groupOf = (category: string) =>
  Object.entries(groups).find(([, { categories }]) => categories.includes(category)) ?? ['Food', groups.Food];

const groupId = (merchantId: string, group: string) => `${merchantId}-${slug(group)}`;
export const categoryId = (merchantId: string, category: string) => `${merchantId}-${slug(category)}`;
export const subCategoryId = (merchantId: string, brand: string) => `${merchantId}-${slug(brand)}`;

const entry = (fields: Partial<CategoryRecord> & Pick<CategoryRecord, 'id' | 'name'>) => ({
  image: '',
  related_tags: [] as string[],
  category_box_color: '#FFEBDF',
  category_text_color: '#17131B',
  is_age_restricted: false,
  category_id: fields.id,
  disclaimer: null,
  ...fields,
});

/** All groups, categories and sub-categories of each merchant. Each brand is a sub-category. */
export const categories = merchants.flatMap(({ id: merchant_id, key }) => {
  const own = brands.filter((brand) => brand.merchant === key || brand.alsoSoldBy === key);
  const names = [...new Set(own.map(({ category }) => category))];
  const used = [...new Set(names.map((name) => groupOf(name)[0]))];
  return [
    ...used.map((name) =>
      entry({
        id: groupId(merchant_id, name),
        merchant_id,
        name,
        namespace: 'mega_category',
        category_box_color: groups[name]?.colour,
      }),
    ),
    ...names.map((name) => {
      const [group, { colour } = { colour: '' }] = groupOf(name) as [string, { colour: string }];
      return entry({
        is_age_restricted: ageRestricted.includes(name),
        id: categoryId(merchant_id, name),
        merchant_id,
        name,
        namespace: 'category',
        image: `categories/${slug(name)}.svg`,
        related_tags: [groupId(merchant_id, group)],
        category_box_color: colour,
      });
    }),
    // This category was announced, but has no goods yet.
    ...(key === 'direct'
      ? [
          entry({
            id: subCategoryId(merchant_id, 'New arrivals'),
            merchant_id,
            name: 'New arrivals',
            namespace: 'sub_category',
            related_tags: [categoryId(merchant_id, 'Coffee')],
          }),
        ]
      : []),
    ...own.map(({ name, category }) =>
      entry({
        id: subCategoryId(merchant_id, name),
        merchant_id,
        name,
        namespace: 'sub_category',
        related_tags: [categoryId(merchant_id, category)],
      }),
    ),
  ];
});
