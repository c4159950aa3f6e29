import { createTexts } from '@/core/texts';

export const chatTexts = createTexts({
  NEED_HELP: ['Kailangan mo ng tulong?', 'Do you need help?'],
  WE_ANSWER_IN_MESSENGER: [
    'Sumasagot kami sa Messenger araw-araw, 7 AM hanggang 7 PM.',
    'We answer in Messenger every day, from 7 AM to 7 PM.',
  ],
  LINK_THIS_ACCOUNT: [
    'I-link ang Messenger mo sa tindahan, para alam namin agad kung kanino ang order.',
    'Link your Messenger to your store, so that we know at once whose order it is.',
  ],
  YOU_ARE_LINKED: ['Naka-link ang Messenger mo sa tindahan.', 'Your Messenger is linked to your store.'],

  CHAT_VIA_MESSENGER: ['Mag-chat sa Messenger', 'Chat in Messenger'],
  CONFIRM_LINKING: ['I-link ang Messenger ko', 'Link my Messenger'],
  CONTINUE_AS: ['Magpatuloy bilang', 'Continue as'],

  LINKING: ['Nili-link ang Messenger mo…', 'Linking your Messenger…'],
  LINKED_TITLE: ['Naka-link na', 'Your Messenger is linked'],
  LINKED: [
    (name: string) => `Kilala ka na namin sa Messenger bilang ${name}.`,
    (name: string) => `We know you in Messenger as ${name} now.`,
  ],
  NOT_LINKED_TITLE: ['Hindi na-link', 'Your Messenger was not linked'],
  NOT_LINKED: [
    'Para sa ibang tindahan o luma na ang link. Puwede ka pa ring mag-chat.',
    'The link is old or belongs to another store. You can still chat.',
  ],
  NO_ANSWER: ['Walang sagot. Subukan ulit.', 'There was no answer. Please try again.'],
  OPENS_MESSENGER: ['Bubuksan namin ang Messenger para sa chat.', 'We will open Messenger for the chat.'],
});
