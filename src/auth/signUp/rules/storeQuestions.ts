import { signUpTexts as texts } from '@/auth/signUpTexts';
import type { FormatQuestion } from '@/contract/records/storeFormat';
import type { JsonText } from '@/contract/records/values';
import { parseJSONObjectString, toJSONStringify } from '@/core/values/json';
import type { Answers } from './formatAnswers';
import { signUpFormOptions } from './signUpFormOptions';

/** How owners have heard of the app. The answer is stored in exactly these words. */
const channels = [
  'Ahente',
  'Facebook',
  'Nirefer ng kaibigan (Referral)',
  'Narinig sa iba (Word of Mouth)',
  'YouTube',
  'Iba pa',
];

const { otherStoreFormatQuestionsList: productsSold } = signUpFormOptions;

/** The questions that complete a store's profile, besides its address and photo. All of them are optional. */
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

/** The id of each question, and the name of its answer in the profile of a signed-in store. */
const keptNames = Object.entries({
  online_shop_link: 'online_store_link',
  additional_information: 'anu_ano_ang_binebenta_mo',
  channel: 'paano_niyo_nalaman_ang_zentaro',
});

/** Joins the answers into one text for the profile of a signed-in store. This text replaces the earlier one. */
export const toStoreInfo = (answers: Answers) =>
  toJSONStringify(Object.fromEntries(keptNames.map(([id, name]) => [name, answers[id]])));

/** Reads the answers of a signed-in store. */
export const fromStoreInfo = (info?: JsonText): Answers => {
  const kept = parseJSONObjectString<Answers>(info);
  return Object.fromEntries(keptNames.flatMap(([id, name]) => (kept[name] ? [[id, kept[name]]] : [])));
};

/** The answers in the format of a sign-up. A skipped question has an empty text. */
export const toSignUpAnswers = ({ online_shop_link = '', additional_information = [], channel = '' }: Answers) => ({
  online_shop_link: String(online_shop_link),
  additional_information: additional_information.length
    ? toJSONStringify({ question: productsSold.question, answer: additional_information })
    : '',
  channel: String(channel),
});
