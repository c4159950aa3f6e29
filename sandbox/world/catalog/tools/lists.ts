import { TYPES } from '@/contract/catalog';
import { inLanguage, type Words } from '../../../settings';
import type { World } from '../../world';
import { coming, ended, firstProductsOf, listed, makeTool, picture, running, smallPicture } from './tool';

const lists: {
  id: string;
  name: Words | string;
  description: Words;
  brands: string[];
  art: string;
  colour?: string;
  merchant?: string;
  /** True if the app shows how much time is left until the list ends. */
  isTimed?: boolean;
  when?: typeof running;
}[] = [
  {
    id: '31',
    name: ['Almusal', 'Breakfast'],
    description: ['Kape, gatas at palaman', 'Coffee, milk and bread spreads'],
    brands: ['Kapehan', 'Bakita', 'Biskota'],
    art: 'coffee',
  },
  {
    id: '32',
    name: 'Daily Deals',
    description: ['Bagong presyo araw-araw', 'New prices every day'],
    brands: ['Sabawan', 'Putix'],
    art: 'morning-deals',
    isTimed: true,
    when: { from: -1, until: 1 },
  },
  {
    id: '331',
    name: ['Merienda', 'Snacks'],
    description: ['Pang-hapon', 'Snacks for the afternoon'],
    brands: ['Krispoy', 'Biskota'],
    art: 'snacks',
  },
  {
    id: '332',
    name: ['Ulam agad', 'Quick meals'],
    description: ['Buksan ang lata, kain na', 'Open the can and eat'],
    brands: ['Dagatin', 'Tunara', 'Karnela'],
    art: 'cans',
  },
  {
    id: '333',
    name: ['Labada', 'Laundry'],
    description: ['Sabon at pulbos para sa labada', 'Soap and powder for laundry day'],
    brands: ['Putix', 'Bulabok'],
    art: 'laundry',
  },
  {
    id: '334',
    name: ['Maligo na', 'Bath time'],
    description: ['Sabon, shampoo at toothpaste', 'Soap, shampoo and toothpaste'],
    brands: ['Linisa', 'Buhokay', 'Ngitiko'],
    art: 'care',
  },
  {
    id: '335',
    name: ['Pancit at noodles', 'Noodles'],
    description: ['Madaling lutuin', 'Quick to cook'],
    brands: ['Sabawan', 'Pansitin'],
    art: 'noodles',
  },
  {
    id: '336',
    name: ['Gatas', 'Milk'],
    description: ['Sa kape, sa bata, sa pagluluto', 'For coffee, for children, for baking'],
    brands: ['Gatasa', 'Bakita'],
    art: 'coffee',
  },
  {
    id: '337',
    name: ['Malamig na inumin', 'Cold drinks'],
    description: ['Kada case', 'Cold drinks by the case'],
    brands: ['Sodali', 'Jusito'],
    art: 'drinks',
    merchant: '4',
  },
  {
    id: '338',
    name: ['Noong isang linggo', 'Last week'],
    description: ['Noong isang linggo lang', 'Last week only'],
    brands: ['Kapehan'],
    art: 'coffee',
    when: ended,
  },
  {
    id: '339',
    name: ['Sa susunod na linggo', 'Next week'],
    description: ['Mula sa susunod na linggo', 'From next week'],
    brands: ['Putix'],
    art: 'laundry',
    when: coming,
  },
];

/** Lists of products that the app's maker has chosen. */
export const listsIn = (world: World) => [
  ...lists.map(({ id, name, description, brands, art, colour = '#D84009', merchant = '1', isTimed, when }, index) =>
    makeTool(
      world,
      when ?? running,
      {
        id,
        type: TYPES.CUSTOM_LIST,
        name: inLanguage(world, name),
        description: inLanguage(world, description),
        merchant,
        priority: index + 1,
        ids: listed(firstProductsOf(world, merchant, brands)),
      },
      {
        custom_list_banner_image: picture(art),
        custom_list_thumbnail_image: smallPicture(art),
        border_color: colour,
        ...(isTimed && {
          show_timer: 1,
          timer_text: inLanguage(world, ['Ngayon lang', 'Today only']),
          timer_bg_color: '#B3230F',
        }),
      },
    ),
  ),
  // The goods of this list come from several suppliers.
  makeTool(
    world,
    running,
    {
      id: '340',
      type: TYPES.CUSTOM_LIST,
      name: inLanguage(world, ['Panghanda', 'For a party']),
      description: inLanguage(world, ['Para sa birthday sa bahay', 'For a birthday at home']),
      merchant: 'multiple',
      ids: listed([
        ...firstProductsOf(world, '1', ['Pansitin', 'Krispoy'], 2),
        ...firstProductsOf(world, '4', ['Sodali'], 3),
      ]),
    },
    { custom_list_banner_image: picture('drinks'), custom_list_thumbnail_image: smallPicture('drinks') },
  ),
  ...[
    { id: '33', when: running, brands: ['Kapehan', 'Sabawan', 'Dagatin', 'Gatasa'] },
    { id: '341', when: ended, brands: ['Putix'] },
  ].map(({ id, when, brands }) =>
    makeTool(
      world,
      when,
      { id, type: TYPES.PINAKAMABENTA, name: 'Pinakamabenta', ids: listed(firstProductsOf(world, '1', brands)) },
      {},
    ),
  ),
];
