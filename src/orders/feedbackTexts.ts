import { otherReason } from '@/contract/feedback';
import { createTexts } from '@/core/texts';

export const feedbackTexts = createTexts({
  RATE_MY_ORDER: ['I-rate ang order', 'Rate my order'],
  RATE_MY_DELIVERY: ['I-rate ang delivery', 'Rate the delivery'],
  TRACK_MY_ORDER: ['I-track ang order ko', 'Track my order'],

  HOW_WAS_ORDERING: ['Kumusta ang pag-order mo?', 'How was ordering?'],
  HOW_WAS_THE_DELIVERY: ['Kumusta ang delivery?', 'How was the delivery?'],
  STARS: [(count: number) => `${count} star`, (count: number) => (count === 1 ? '1 star' : `${count} stars`)],
  IBANG_DAHILAN: otherReason,
  ISULA_ANG_DAHILAN: ['Isulat ang dahilan', 'Write your reason'],
  WRITE_HERE: ['Magsulat dito', 'Write here'],
  FORM_NOT_LOADED: ['Hindi makuha ang mga tanong.', "The questions couldn't be loaded."],
  CANT_BE_RATED: ['Hindi pa puwedeng i-rate ang order na ito.', "This order can't be rated yet."],

  LEAVE_TITLE: ['Hindi mo pa naipapasa ang rating', "Your rating isn't sent yet"],
  LEAVE_MESSAGE: ['Mawawala ang sagot mo kung aalis ka na.', 'Your answers will be lost if you leave now.'],
  KEEP_RATING: ['Ituloy ang rating', 'Keep rating'],

  MARAMING_SALAMAT: ['Maraming salamat!', 'Thank you!'],
  NAGAGALAK_KAMI_NA_MALAMAN: [
    'Nagagalak kaming malaman na nagustuhan mo ito.',
    "We're glad to hear that it went well.",
  ],
  NAUUNAWAAN_NAMIN_ANG_IYONG_HINAING: ['Nauunawaan namin ang iyong hinaing', 'We hear you'],
  ASAHAN_NIYO_PO_NA_PATULOY: [
    'Asahan mong patuloy naming pagagandahin ang aming delivery.',
    'We keep working on better deliveries.',
  ],
  ASAHAN_NIYO_PO_NA_GINAGAWA: [
    'Asahan mong ginagawa namin ang lahat para mapadali ang pag-order.',
    "We're doing all we can to make ordering easier.",
  ],
});
