import type { FormatQuestion } from '@/contract/records/storeFormat';

/** What an owner has answered: by the question's id, one answer or several. */
export type Answers = Readonly<Record<string, string | readonly string[]>>;

/** An answer that was taken back is as good as none. */
export const hasAnswer = (answers: Answers) => Object.values(answers).some((answer) => answer.length > 0);

/** The answers under the words of their questions. */
export const answersByQuestion = (answers: Answers, questions: readonly FormatQuestion[] = []) =>
  Object.fromEntries(
    Object.entries(answers).flatMap(([id, answer]) => {
      const question = questions.find((each) => String(each.id ?? each.question) === id)?.question;
      return question ? [[question, answer]] : [];
    }),
  );
