import { signUpTexts as texts } from '@/auth/signUpTexts';
import type { FormatQuestion } from '@/contract/records/storeFormat';
import { toJSONStringify } from '@/core/values/json';
import type { Answers } from './formatAnswers';
import { signUpFormOptions } from './signUpFormOptions';

/** How owners hear of the app. The answer is kept as it stands. */
const channels = [
  'Ahente',
  'Facebook',
  'Nirefer ng kaibigan (Referral)',
  'Narinig sa iba (Word of Mouth)',
  'YouTube',
  'Iba pa',
];

const { otherStoreFormatQuestionsList: productsSold } = signUpFormOptions;

/** What completes a store's profile beside its address and photo. Nothing of it has to be answered. */
export const storeQuestions: readonly FormatQuestion[] = [
  {
    id: 'online_shop_link',
    question: texts.ONLINE_LINK_TITLE,
    description: texts.ONLINE_LINK_SUBTITLE,
    input_type: 'text',
  },
  { ...productsSold, id: 'additional_information' },
  {
    id: 'channel',
    question: texts.CHANNEL_LABEL,
    input_type: 'list',
    options: channels.map((channel) => ({ value: channel, label: channel })),
  },
];

/** The answers as a signed-in store keeps them. */
export const toStoreInfo = ({ online_shop_link = '', additional_information = [], channel = '' }: Answers) =>
  toJSONStringify({
    online_store_link: online_shop_link,
    anu_ano_ang_binebenta_mo: additional_information,
    paano_niyo_nalaman_ang_zentaro: channel,
  });

/** The answers as a sign-up keeps them: a question that was skipped is an empty text. */
export const toSignUpAnswers = ({ online_shop_link = '', additional_information = [], channel = '' }: Answers) => ({
  online_shop_link: String(online_shop_link),
  additional_information: additional_information.length
    ? toJSONStringify({ question: productsSold.question, answer: additional_information })
    : '',
  channel: String(channel),
});
