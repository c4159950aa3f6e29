import { type Brand, case12, pack } from './brand';

export const farmGoods: Omit<Brand, 'merchant'>[] = [
  {
    name: 'Bigasin',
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
];
