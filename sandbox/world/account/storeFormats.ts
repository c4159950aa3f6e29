import { inLanguage, type Words } from '../../settings';
import type { World } from '../world';

const format = (
  name: string,
  flow: 'normal' | 'informational' | 'non-serviceable' = 'normal',
  retailer_type: 'offline' | 'online' = 'offline',
) => ({ name, flow, retailer_type });

interface Question {
  question: Words;
  description?: Words;
  input_type: 'radio' | 'checkbox';
  options: readonly Words[];
}

const questions: readonly Question[] = [
  {
    question: ['Ilang customer ang bumibili sa iyo sa isang araw?', 'How many customers buy from you in a day?'],
    input_type: 'radio',
    options: [
      ['Wala pang 20', 'Fewer than 20'],
      ['20 hanggang 50', '20 to 50'],
      ['Higit sa 50', 'More than 50'],
    ],
  },
  {
    question: ['Ano ang pinakamabenta mo?', 'What do you sell most?'],
    description: ['Pumili ng isa o higit pa.', 'Choose one or more.'],
    input_type: 'checkbox',
    options: [
      ['Pagkain', 'Food'],
      ['Inumin', 'Drinks'],
      ['Panglinis', 'Cleaning goods'],
      ['Iba pa', 'Others'],
    ],
  },
];

const questionsFor = (world: World) =>
  questions.map(({ question, description = '', input_type, options }, place) => ({
    id: String(place + 1),
    question: inLanguage(world, question),
    description: inLanguage(world, description),
    input_type,
    options: options.map((words) => ({ label: inLanguage(world, words), value: words[0] })),
  }));

/** The kinds of business. Their order is fixed, because the app has an icon for each position. */
const formats = [
  format('Wala akong negosyo', 'non-serviceable'),
  format('Sari sari store'),
  format('Online Seller', 'informational', 'online'),
  format('Carinderia / Canteen / Eatery'),
  format('Wholesaler', 'informational'),
  format('General Merchandise'),
  format('Palengke'),
  format('Bakery'),
  format('Bigasan'),
  format('Botika / Pharmacy', 'informational'),
  format('Laundromat', 'informational'),
  format('Hardware Store', 'informational'),
  format('Iba Pang Negosyo', 'informational'),
];

/** The kinds of business that an owner can choose in a sign-up. For some kinds, the app asks questions. */
export const storeFormats = (world: World) =>
  formats.map((entry, index) => ({
    ...entry,
    id: String(index + 1),
    type: 'NORMAL',
    fmcg_store_category: String(index + 1),
    questions: entry.flow === 'informational' ? questionsFor(world) : [],
  }));
