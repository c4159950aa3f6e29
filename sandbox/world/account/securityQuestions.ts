import { inLanguage } from '../../settings';
import type { Store } from '../store';
import type { World } from '../world';

const questions = [
  {
    id: '1',
    question: ['Ano ang pangalan ng una mong alaga?', 'What was the name of your first pet?'],
    is_required: true,
    placeholder: ['Pangalan ng alaga', 'Name of the pet'],
  },
  {
    id: '2',
    question: ['Ano ang paborito mong prutas?', 'What is your favourite fruit?'],
    is_required: true,
    placeholder: ['Prutas', 'Fruit'],
  },
  {
    id: '3',
    question: ['Saang bayan ka lumaki?', 'In which town did you grow up?'],
    is_required: false,
    placeholder: ['Bayan', 'Town'],
  },
] as const;

export const securityQuestions = (world: World) =>
  questions.map(({ question, placeholder, ...rest }) => ({
    ...rest,
    question: inLanguage(world, question),
    placeholder: inLanguage(world, placeholder),
  }));

const plain = (answer: unknown) =>
  String(answer ?? '')
    .trim()
    .toLowerCase();

export const isRightAnswer = (store: Store, id: string, answer: unknown) =>
  plain(store.securityAnswers[id]) !== '' && plain(store.securityAnswers[id]) === plain(answer);
