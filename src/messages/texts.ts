import { createTexts } from '@/core/texts';

export const texts = createTexts({
  THANKS_FOR_YOUR_ANSWER: ['Salamat sa sagot mo!', 'Thanks for your answer!'],
  THANKS_FOR_YOUR_ANSWERS: ['Salamat sa mga sagot mo!', 'Thanks for your answers!'],
  DRIP_QTITLE: ['Isang tanong bago ang 7 AM Deals', 'One question before the 7 AM Deals'],
  YOU_BE_TAKEN_TO: ['Pupunta ka sa', 'You’ll be taken to'],
  /** "Load in 5s" */
  destinationIn: [
    (place: string, seconds: number) => `${place} in ${seconds}s`,
    (place: string, seconds: number) => `${place} in ${seconds}s`,
  ],
});
