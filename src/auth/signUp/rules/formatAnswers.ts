import type { FormatQuestion } from '@/contract/records/storeFormat';

/** The owner's answers, by the id of the question. A question can have one answer or several. */
export type Answers = Readonly<Record<string, string | readonly string[]>>;

/** True if there is at least one answer. An answer that the owner has removed doesn't count. */
export const hasAnswer = (answers: Answers) => Object.values(answers).some((answer) => answer.length > 0);

/** The answers, by the text of the question. */
export const answersByQuestion = (answers: Answers, questions: readonly FormatQuestion[] = []) =>
  Object.fromEntries(
    Object.entries(answers).flatMap(([id, answer]) => {
      const question = questions.find((each) => String(each.id ?? each.question) === id)?.question;
      return question ? [[question, answer]] : [];
    }),
  );
