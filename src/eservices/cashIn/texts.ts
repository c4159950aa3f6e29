import { createTexts } from '@/core/texts';

export const cashInTexts = createTexts({
  WHO_AND_HOW_MUCH: ['Kanino at magkano?', 'Who is it for, and how much?'],
  NO_FORM: ['Hindi pa puwedeng mag-cash in dito.', "You can't cash in here yet."],
});

export const EWALLET_ERROR_MESSAGES = createTexts({
  NOT_ENOUGH_BALANCE: ['Kulang ang balanse mo.', 'Your balance is too low.'],
  MIN_MAX_INPUT: [
    (min: string, max: string) => (max ? `${min} hanggang ${max} ang puwede.` : `${min} pataas ang puwede.`),
    (min: string, max: string) => (max ? `It takes ${min} to ${max}.` : `It takes ${min} or more.`),
  ],
});
