import { createTexts } from '@/core/texts';

export const texts = createTexts({
  THANKS_FOR_YOUR_ANSWER: ['Salamat sa sagot mo!', 'Thanks for your answer!'],
  THANKS_FOR_YOUR_ANSWERS: ['Salamat sa mga sagot mo!', 'Thanks for your answers!'],
  DRIP_QTITLE: ['Isang tanong bago ang 7 AM Deals', 'One question before the 7 AM Deals'],
  YOU_BE_TAKEN_TO: ['Pupunta ka sa', 'You’ll be taken to'],
  /** The end of a sentence, such as "You’ll be taken to Messages in 5s". */
  destinationIn: [
    (place: string, seconds: number) => `${place} in ${seconds}s`,
    (place: string, seconds: number) => `${place} in ${seconds}s`,
  ],

  // Inbox
  NO_MESSAGES_YET: ['Wala pang message', 'No messages yet'],
  ABANGAN_ANG_AMING_UPDATES: [
    'Dito namin ilalagay ang balita tungkol sa mga order, top-up at deals mo.',
    'News of your orders, top-ups and deals will be here.',
  ],
  MESSAGES_NOT_LOADED: ['Hindi makuha ang mga message mo.', "Your messages couldn't be loaded."],
});
