import type { Pack } from '../pictures/packShot';

export interface Brand {
  name: string;
  merchant: 'direct' | 'kanto' | 'luntian' | 'tala';
  /** A second merchant, at its own price. */
  alsoSoldBy?: Brand['merchant'];
  category: string;
  /** What all its products are called by, after the variant. */
  goods: string;
  variants: string[];
  /** Each size with its price in pesos. */
  sizes: [size: string, price: number][];
  unit: string;
  /** Bulk packs of the same product: how many units, and what they come in. */
  bulk: [units: number, container: string][];
  pack: Omit<Pack, 'name'>;
}

type Colours = [body: string, band: string, accent: string, lettering: string];

const pack = (kind: Pack['kind'], motif: Pack['motif'], colours: Colours, count = 1): Brand['pack'] => {
  const [body, band, accent, lettering] = colours;
  return { kind, motif, body, band, accent, lettering, count };
};

const box24: Brand['bulk'] = [
  [24, 'box'],
  [96, 'case'],
];
const case24: Brand['bulk'] = [[24, 'case']];
const case12: Brand['bulk'] = [[12, 'case']];
const dozen: Brand['bulk'] = [
  [12, 'pack'],
  [144, 'case'],
];

const red: Colours = ['#E84F25', '#FFD25E', '#B3230F', '#8A1C10'];
const brown: Colours = ['#7A2D18', '#F0B24A', '#5C2010', '#FFFFFF'];
const yellow: Colours = ['#F4B223', '#D8391A', '#FFE08A', '#7A1F10'];
const milk: Colours = ['#F2F6FB', '#3265C4', '#FFFFFF', '#2350A8'];
const sea: Colours = ['#1D70B4', '#1D70B4', '#FFD25E', '#FFFFFF'];
const blue: Colours = ['#2455B5', '#FFD03B', '#E5392A', '#FFFFFF'];
const green: Colours = ['#2F7D3E', '#F6E7A8', '#2F7D3E', '#FFFFFF'];
const amber: Colours = ['#F2C14E', '#2F7D3E', '#E9AE22', '#FFFFFF'];
const violet: Colours = ['#5C2D86', '#F4B223', '#5C2D86', '#FFFFFF'];
const pink: Colours = ['#F7D6E0', '#D4477A', '#FFFFFF', '#A82558'];
const aqua: Colours = ['#E9F7FA', '#3AA6D0', '#FFFFFF', '#1E6E98'];
const soy: Colours = ['#4A2417', '#E8442A', '#F4B223', '#FFFFFF'];

/** Every name is made up. */
export const brands: Brand[] = [
  // Storeline Direct
  {
    name: 'Sabawan',
    merchant: 'direct',
    alsoSoldBy: 'kanto',
    category: 'Noodles',
    goods: 'Noodles',
    variants: ['Chicken', 'Beef', 'Spicy Beef', 'Calamansi Pork'],
    sizes: [
      ['55 g', 9.8],
      ['80 g', 13.25],
    ],
    unit: 'piece',
    bulk: box24,
    pack: pack('pillow', 'bowl', red),
  },
  {
    name: 'Pansitin',
    merchant: 'direct',
    category: 'Noodles',
    goods: 'Dry Noodles',
    variants: ['Original', 'Sweet and Spicy', 'Chili Calamansi'],
    sizes: [
      ['60 g', 11.5],
      ['90 g', 16.75],
    ],
    unit: 'piece',
    bulk: box24,
    pack: pack('pillow', 'bowl', ['#2F7D3E', '#FFE9A6', '#D8391A', '#1F5E2C']),
  },
  {
    name: 'Kapehan',
    merchant: 'direct',
    alsoSoldBy: 'kanto',
    category: 'Coffee',
    goods: 'Coffee',
    variants: ['3-in-1 Original', '3-in-1 Brown', '3-in-1 Creamy White', '3-in-1 Strong'],
    sizes: [
      ['20 g', 7.35],
      ['30 g', 9.9],
    ],
    unit: 'sachet',
    bulk: [
      [30, 'pack'],
      [240, 'case'],
    ],
    pack: pack('sachet', 'bean', brown, 3),
  },
  {
    name: 'Barakita',
    merchant: 'direct',
    category: 'Coffee',
    goods: 'Instant Coffee',
    variants: ['Classic', 'Dark Roast'],
    sizes: [
      ['25 g', 22.5],
      ['50 g', 41],
      ['100 g', 78.5],
    ],
    unit: 'jar',
    bulk: case24,
    pack: pack('jar', 'bean', ['#3E1D12', '#F6E7CF', '#B3230F', '#5C2010']),
  },
  {
    name: 'Dagatin',
    merchant: 'direct',
    alsoSoldBy: 'kanto',
    category: 'Canned goods',
    goods: 'Sardines',
    variants: ['in Tomato Sauce', 'in Spicy Tomato Sauce', 'in Oil'],
    sizes: [
      ['155 g', 21.5],
      ['425 g', 52],
    ],
    unit: 'can',
    bulk: [
      [10, 'pack'],
      [100, 'case'],
    ],
    pack: pack('tin', 'fish', sea),
  },
  {
    name: 'Tunara',
    merchant: 'direct',
    category: 'Canned goods',
    goods: 'Tuna Flakes',
    variants: ['in Oil', 'Hot and Spicy', 'Adobo', 'Afritada'],
    sizes: [
      ['155 g', 32.75],
      ['180 g', 37.5],
    ],
    unit: 'can',
    bulk: [[48, 'case']],
    pack: pack('tin', 'fish', ['#0F8C7E', '#0F8C7E', '#FFFFFF', '#FFFFFF']),
  },
  {
    name: 'Karnela',
    merchant: 'direct',
    category: 'Canned goods',
    goods: 'Corned Beef',
    variants: ['Classic', 'Garlic', 'Chili'],
    sizes: [
      ['150 g', 34],
      ['260 g', 57.25],
    ],
    unit: 'can',
    bulk: [[48, 'case']],
    pack: pack('can', 'star', ['#A82414', '#F6E7CF', '#A82414', '#FFFFFF']),
  },
  {
    name: 'Gatasa',
    merchant: 'direct',
    alsoSoldBy: 'kanto',
    category: 'Milk',
    goods: 'Milk',
    variants: ['Evaporated', 'Condensed', 'Creamer'],
    sizes: [
      ['370 ml', 42],
      ['140 ml', 19.5],
    ],
    unit: 'can',
    bulk: [[48, 'case']],
    pack: pack('can', 'drop', milk),
  },
  {
    name: 'Bakita',
    merchant: 'direct',
    category: 'Milk',
    goods: 'Powdered Milk',
    variants: ['Full Cream', 'Choco', 'Fortified'],
    sizes: [
      ['33 g', 12.5],
      ['150 g', 56],
      ['300 g', 109],
    ],
    unit: 'pack',
    bulk: dozen,
    pack: pack('sachet', 'drop', ['#FFFFFF', '#E5392A', '#FFFFFF', '#C02416']),
  },
  {
    name: 'Krispoy',
    merchant: 'direct',
    alsoSoldBy: 'kanto',
    category: 'Snacks',
    goods: 'Corn Chips',
    variants: ['Extra Crunchy Sweet and Spicy Barbecue Flavor', 'Cheese', 'Garlic', 'Sour Cream'],
    sizes: [
      ['22 g', 8.5],
      ['110 g', 34.75],
    ],
    unit: 'piece',
    bulk: [[20, 'case']],
    pack: pack('sachet', 'sun', yellow),
  },
  {
    name: 'Biskota',
    merchant: 'direct',
    category: 'Biscuits',
    goods: 'Crackers',
    variants: ['Plain', 'Butter', 'Onion and Chives'],
    sizes: [
      ['30 g', 7],
      ['250 g', 48.5],
    ],
    unit: 'pack',
    bulk: [
      [10, 'pack'],
      [100, 'case'],
    ],
    pack: pack('pillow', 'grain', ['#D99A2B', '#FFF1D6', '#B5722F', '#8A4A14']),
  },
  {
    name: 'Kremisa',
    merchant: 'direct',
    category: 'Biscuits',
    goods: 'Cream Sandwich',
    variants: ['Chocolate', 'Vanilla', 'Ube', 'Strawberry'],
    sizes: [['28 g', 7.25]],
    unit: 'piece',
    bulk: [[10, 'pack']],
    pack: pack('pillow', 'star', ['#5C2D86', '#F0E2FA', '#5C2D86', '#4A2070']),
  },
  {
    name: 'Putix',
    merchant: 'direct',
    alsoSoldBy: 'kanto',
    category: 'Laundry',
    goods: 'Laundry Powder',
    variants: ['Sun Fresh', 'Floral', 'Antibac'],
    sizes: [
      ['66 g', 9.5],
      ['500 g', 64],
      ['1 kg', 121],
    ],
    unit: 'box',
    bulk: dozen,
    pack: pack('box', 'star', blue),
  },
  {
    name: 'Bulabok',
    merchant: 'direct',
    category: 'Laundry',
    goods: 'Detergent Bar',
    variants: ['White', 'Blue', 'Calamansi'],
    sizes: [
      ['120 g', 12.25],
      ['380 g', 33.5],
    ],
    unit: 'bar',
    bulk: [[24, 'case']],
    pack: pack('soap', 'bubbles', ['#FFFFFF', '#2455B5', '#2455B5', '#2455B5']),
  },
  {
    name: 'Linisa',
    merchant: 'direct',
    category: 'Bath soap',
    goods: 'Bath Soap',
    variants: ['Papaya', 'Milk', 'Cool Mint'],
    sizes: [
      ['60 g', 18],
      ['135 g', 36.5],
    ],
    unit: 'bar',
    bulk: dozen,
    pack: pack('soap', 'bubbles', ['#FFFFFF', '#3AA6D0', '#3AA6D0', '#1E6E98']),
  },
  {
    name: 'Buhokay',
    merchant: 'direct',
    category: 'Hair care',
    goods: 'Shampoo',
    variants: ['Smooth', 'Anti Dandruff', 'Strong Hair', 'Keratin'],
    sizes: [
      ['12 ml', 7.5],
      ['180 ml', 108],
    ],
    unit: 'sachet',
    bulk: dozen,
    pack: pack('sachet', 'leaf', pink, 3),
  },
  {
    name: 'Ngitiko',
    merchant: 'direct',
    category: 'Oral care',
    goods: 'Toothpaste',
    variants: ['Fresh Mint', 'Whitening', 'Kids Strawberry'],
    sizes: [
      ['20 g', 12],
      ['130 g', 74.5],
    ],
    unit: 'piece',
    bulk: dozen,
    pack: pack('soap', 'star', ['#E5392A', '#FFFFFF', '#FFFFFF', '#FFFFFF']),
  },
  // Kanto Supply
  {
    name: 'Toyola',
    merchant: 'kanto',
    category: 'Sauces',
    goods: 'Soy Sauce',
    variants: ['Classic', 'Calamansi', 'Low Salt'],
    sizes: [
      ['200 ml', 14.5],
      ['385 ml', 24],
      ['1 L', 52],
    ],
    unit: 'bottle',
    bulk: case24,
    pack: pack('bottle', 'drop', soy),
  },
  {
    name: 'Sukana',
    merchant: 'kanto',
    category: 'Sauces',
    goods: 'Vinegar',
    variants: ['Cane', 'Coconut', 'Spiced'],
    sizes: [
      ['200 ml', 11.5],
      ['385 ml', 19.75],
    ],
    unit: 'bottle',
    bulk: case24,
    pack: pack('bottle', 'leaf', ['#F3F1E4', '#2F7D3E', '#FFFFFF', '#FFFFFF']),
  },
  {
    name: 'Ketsapi',
    merchant: 'kanto',
    category: 'Sauces',
    goods: 'Banana Ketchup',
    variants: ['Sweet', 'Hot'],
    sizes: [
      ['100 g', 13],
      ['320 g', 31.5],
    ],
    unit: 'bottle',
    bulk: case24,
    pack: pack('bottle', 'sun', ['#C7261B', '#FFD25E', '#C7261B', '#A01C12']),
  },
  {
    name: 'Patako',
    merchant: 'kanto',
    category: 'Cooking oil',
    goods: 'Cooking Oil',
    variants: ['Palm', 'Coconut'],
    sizes: [
      ['200 ml', 27],
      ['485 ml', 59],
      ['950 ml', 112],
    ],
    unit: 'bottle',
    bulk: case12,
    pack: pack('bottle', 'drop', amber),
  },
  {
    name: 'Asukara',
    merchant: 'kanto',
    category: 'Sugar and salt',
    goods: 'Sugar',
    variants: ['Brown', 'White', 'Refined'],
    sizes: [
      ['250 g', 21],
      ['1 kg', 79],
    ],
    unit: 'pack',
    bulk: [[25, 'sack']],
    pack: pack('sack', 'grain', ['#FFFFFF', '#D4477A', '#FFFFFF', '#B02C60']),
  },
  {
    name: 'Asinaya',
    merchant: 'kanto',
    category: 'Sugar and salt',
    goods: 'Iodized Salt',
    variants: ['Fine', 'Coarse'],
    sizes: [
      ['250 g', 8.5],
      ['1 kg', 24],
    ],
    unit: 'pack',
    bulk: [[20, 'case']],
    pack: pack('sack', 'star', ['#FFFFFF', '#2455B5', '#FFFFFF', '#2455B5']),
  },
  {
    name: 'Lasapan',
    merchant: 'kanto',
    category: 'Seasoning',
    goods: 'Seasoning',
    variants: ['Tamarind Soup', 'All in One', 'Magic Garlic', 'Chicken Cube'],
    sizes: [
      ['11 g', 5.5],
      ['40 g', 17.5],
    ],
    unit: 'sachet',
    bulk: [
      [12, 'pack'],
      [288, 'case'],
    ],
    pack: pack('sachet', 'leaf', green, 2),
  },
  {
    name: 'Maniko',
    merchant: 'kanto',
    category: 'Spreads',
    goods: 'Peanut Butter',
    variants: ['Creamy', 'Crunchy', 'Sweet'],
    sizes: [
      ['170 g', 62],
      ['340 g', 114],
    ],
    unit: 'jar',
    bulk: case12,
    pack: pack('jar', 'grain', ['#B5722F', '#FFF1D6', '#D84009', '#8A3B10']),
  },
  {
    name: 'Kendiya',
    merchant: 'kanto',
    category: 'Sweets',
    goods: 'Candy',
    variants: ['Menthol', 'Mango', 'Milk', 'Sour Green Apple'],
    sizes: [['50 pieces', 42.5]],
    unit: 'pack',
    bulk: [[24, 'case']],
    pack: pack('pillow', 'bubbles', ['#D4477A', '#FFE3EC', '#D4477A', '#A82558']),
  },
  {
    name: 'Ilawan',
    merchant: 'kanto',
    category: 'Household',
    goods: 'Matches',
    variants: ['Safety', 'Long'],
    sizes: [['10 boxes', 16]],
    unit: 'pack',
    bulk: [[50, 'case']],
    pack: pack('box', 'sun', ['#C7261B', '#FFD25E', '#C7261B', '#FFFFFF']),
  },
  {
    name: 'Pungasin',
    merchant: 'kanto',
    category: 'Household',
    goods: 'Bleach',
    variants: ['Original', 'Lemon', 'Colorsafe'],
    sizes: [
      ['100 ml', 9],
      ['500 ml', 32],
    ],
    unit: 'bottle',
    bulk: case24,
    pack: pack('bottle', 'bubbles', ['#F5F7FA', '#2455B5', '#FFFFFF', '#FFFFFF']),
  },
  // Luntian Farms
  {
    name: 'Bigasin',
    merchant: 'luntian',
    category: 'Rice',
    goods: 'Rice',
    variants: ['Sinandomeng', 'Jasmine', 'Dinorado', 'Brown'],
    sizes: [
      ['5 kg', 272],
      ['25 kg', 1285],
    ],
    unit: 'sack',
    bulk: [],
    pack: pack('sack', 'grain', ['#FFFFFF', '#2F7D3E', '#FFE08A', '#2F7D3E']),
  },
  {
    name: 'Itlogan',
    merchant: 'luntian',
    category: 'Eggs',
    goods: 'Eggs',
    variants: ['Small', 'Medium', 'Large', 'Salted'],
    sizes: [['30 pieces', 214]],
    unit: 'tray',
    bulk: [[12, 'case']],
    pack: pack('soap', 'sun', ['#F6E7CF', '#D99A2B', '#D99A2B', '#8A4A14']),
  },
  {
    name: 'Longgani',
    merchant: 'luntian',
    category: 'Frozen food',
    goods: 'Longganisa',
    variants: ['Sweet', 'Garlic', 'Spicy'],
    sizes: [
      ['225 g', 68],
      ['1 kg', 265],
    ],
    unit: 'pack',
    bulk: case12,
    pack: pack('pillow', 'star', ['#A82414', '#FFE9D6', '#A82414', '#7A1A0E']),
  },
  {
    name: 'Tahoya',
    merchant: 'luntian',
    category: 'Dry goods',
    goods: 'Beans',
    variants: ['Mung', 'Red Kidney', 'Black'],
    sizes: [
      ['250 g', 32],
      ['1 kg', 118],
    ],
    unit: 'pack',
    bulk: [[20, 'case']],
    pack: pack('sack', 'leaf', ['#FFF6DC', '#2F7D3E', '#FFE08A', '#2F7D3E']),
  },
  {
    name: 'Harinika',
    merchant: 'luntian',
    category: 'Dry goods',
    goods: 'Flour',
    variants: ['All Purpose', 'Cake', 'Bread'],
    sizes: [
      ['400 g', 33],
      ['1 kg', 71],
    ],
    unit: 'pack',
    bulk: [[25, 'sack']],
    pack: pack('sack', 'grain', ['#FFFFFF', '#1D70B4', '#FFFFFF', '#1D70B4']),
  },
  // Tala Beverages
  {
    name: 'Sodali',
    merchant: 'tala',
    category: 'Soft drinks',
    goods: 'Soda',
    variants: ['Cola', 'Orange', 'Lemon Lime', 'Sarsaparilla', 'Grape'],
    sizes: [
      ['290 ml', 14.5],
      ['1.5 L', 62],
    ],
    unit: 'bottle',
    bulk: case12,
    pack: pack('bottle', 'bubbles', ['#8A1F16', '#FFFFFF', '#C7261B', '#C7261B']),
  },
  {
    name: 'Tubigan',
    merchant: 'tala',
    category: 'Water',
    goods: 'Water',
    variants: ['Purified', 'Mineral', 'Alkaline'],
    sizes: [
      ['350 ml', 9],
      ['500 ml', 11.5],
      ['1 L', 19],
    ],
    unit: 'bottle',
    bulk: case24,
    pack: pack('bottle', 'drop', ['#CFEAF5', '#1D70B4', '#FFFFFF', '#FFFFFF']),
  },
  {
    name: 'Jusito',
    merchant: 'tala',
    category: 'Juice',
    goods: 'Juice Drink',
    variants: ['Mango', 'Orange', 'Apple', 'Pineapple'],
    sizes: [
      ['200 ml', 10.5],
      ['1 L', 48],
    ],
    unit: 'pack',
    bulk: dozen,
    pack: pack('box', 'sun', ['#F49A1A', '#2F7D3E', '#FFE08A', '#FFFFFF']),
  },
  {
    name: 'Tsokola',
    merchant: 'tala',
    category: 'Powdered drinks',
    goods: 'Chocolate Malt Drink',
    variants: ['Original', 'Extra Choco'],
    sizes: [
      ['24 g', 8.75],
      ['300 g', 96],
    ],
    unit: 'sachet',
    bulk: dozen,
    pack: pack('sachet', 'star', ['#1F6B3A', '#5C2F1C', '#FFD25E', '#FFFFFF'], 2),
  },
  {
    name: 'Sigla',
    merchant: 'tala',
    category: 'Energy drinks',
    goods: 'Energy Drink',
    variants: ['Original', 'Berry', 'Citrus'],
    sizes: [['250 ml', 24]],
    unit: 'can',
    bulk: case24,
    pack: pack('can', 'star', violet),
  },
  {
    name: 'Tsaala',
    merchant: 'tala',
    category: 'Powdered drinks',
    goods: 'Iced Tea Mix',
    variants: ['Lemon', 'Apple', 'Calamansi'],
    sizes: [
      ['25 g', 11],
      ['250 g', 84],
    ],
    unit: 'sachet',
    bulk: [[24, 'pack']],
    pack: pack('sachet', 'leaf', ['#FFD25E', '#B5722F', '#FFE9A6', '#7A3F10'], 2),
  },
  {
    name: 'Yeloko',
    merchant: 'tala',
    category: 'Water',
    goods: 'Tube Ice',
    variants: ['Crystal', 'Crushed'],
    sizes: [['2 kg', 22]],
    unit: 'bag',
    bulk: [[10, 'pack']],
    pack: pack('sack', 'bubbles', aqua),
  },
];
