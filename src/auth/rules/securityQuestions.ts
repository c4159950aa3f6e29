import type { RestBody } from '@/services/requests/sending/sendRest';

export interface SecurityQuestion {
  id: string | number;
  question: string;
  is_required?: boolean;
  placeholder?: string;
}

/** The owner's answers, by the id of the question. */
export type Answers = Readonly<Record<string, string | undefined>>;

export interface AnswerCheck {
  is_device_blocked?: boolean;
  is_mobile_blocked?: boolean;
  list?: readonly { question_id: string | number; is_valid?: boolean }[];
}

/** The answers in the format that the service expects. */
export const composeAnswers = (questions: readonly SecurityQuestion[], answers: Answers) =>
  JSON.stringify(questions.map(({ id }) => ({ question_id: id, answer: answers[id] ?? '' })));

/** Picks two questions at random, or all of them if there are fewer. The owner has to answer each of them. */
export const drawQuestions = (questions: readonly SecurityQuestion[]) => {
  const left = [...questions];
  const drawn: SecurityQuestion[] = [];
  while (drawn.length < 2 && left.length) drawn.push(...left.splice(Math.floor(Math.random() * left.length), 1));
  return drawn.map((question) => ({ ...question, is_required: true }));
};

/** Reads the service's reply to the answers. They are right only if the service accepts each of them. */
export const judgeAnswers = (
  { success, data }: Pick<RestBody<AnswerCheck>, 'success' | 'data'>,
  asked: readonly SecurityQuestion[],
) => {
  const verdictOn = ({ id }: SecurityQuestion) => data?.list?.find(({ question_id }) => `${question_id}` === `${id}`);
  const wrong = asked.filter((question) => verdictOn(question) && !verdictOn(question)?.is_valid);
  const isRight = success !== false && asked.length > 0 && asked.every((question) => verdictOn(question)?.is_valid);
  if (data?.is_device_blocked || data?.is_mobile_blocked) return { result: 'blocked', wrong } as const;
  // A refusal without a list may also mean wrong answers.
  if (wrong.length || (success === false && !data?.list)) return { result: 'wrong', wrong } as const;
  return { result: isRight ? 'right' : 'unknown', wrong } as const;
};
