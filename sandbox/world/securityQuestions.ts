import type { Store } from './stores';

export const securityQuestions = [
  { id: '1', question: 'Ano ang pangalan ng una mong alaga?', is_required: true, placeholder: 'Pangalan ng alaga' },
  { id: '2', question: 'Ano ang paborito mong prutas?', is_required: true, placeholder: 'Prutas' },
  { id: '3', question: 'Saang bayan ka lumaki?', is_required: false, placeholder: 'Bayan' },
];

const plain = (answer: unknown) =>
  String(answer ?? '')
    .trim()
    .toLowerCase();

export const isRightAnswer = (store: Store, id: string, answer: unknown) =>
  plain(store.securityAnswers[id]) !== '' && plain(store.securityAnswers[id]) === plain(answer);
