import { signUpTexts as texts } from '@/auth/signUpTexts';
import type { FormatQuestion } from '@/contract/records/storeFormat';
import type { JsonText } from '@/contract/records/values';
import { parseJSONObjectString, toJSONStringify } from '@/core/values/json';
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

/** Each question, and the name under which a signed-in store keeps its answer. */
const keptNames = Object.entries({
  online_shop_link: 'online_store_link',
  additional_information: 'anu_ano_ang_binebenta_mo',
  channel: 'paano_niyo_nalaman_ang_zentaro',
});

/** The answers as a signed-in store keeps them: all in one text, which takes the place of the last. */
export const toStoreInfo = (answers: Answers) =>
  toJSONStringify(Object.fromEntries(keptNames.map(([id, name]) => [name, answers[id]])));

/** What a signed-in store has answered. */
export const fromStoreInfo = (info?: JsonText): Answers => {
  const kept = parseJSONObjectString<Answers>(info);
  return Object.fromEntries(keptNames.flatMap(([id, name]) => (kept[name] ? [[id, kept[name]]] : [])));
};

/** The answers as a sign-up keeps them: a question that was skipped is an empty text. */
export const toSignUpAnswers = ({ online_shop_link = '', additional_information = [], channel = '' }: Answers) => ({
  online_shop_link: String(online_shop_link),
  additional_information: additional_information.length
    ? toJSONStringify({ question: productsSold.question, answer: additional_information })
    : '',
  channel: String(channel),
});
