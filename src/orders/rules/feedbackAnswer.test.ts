import { otherReason } from '@/contract/feedback';
import { type FeedbackQuestion, feedbackAnswer, pressStar, questionAfter, toggleOption } from './feedbackAnswer';

const [other] = otherReason;
const when = (condition: string, value: string) => ({ rule: { field: 'rating', condition, value } });
const good = { field_name: 'positiveRatingDetail', type: 'checkbox', options: ['A', 'B', other] };
const late = { field_name: 'negativeRatingDetail', type: 'textarea', display_condition: when('lte', '1') };
const bad = { field_name: 'negativeRatingDetail', type: 'checkbox', options: ['C', other] };

test.each([
  [0, 3, 3],
  [3, 3, 2],
  [1, 1, 0],
  [4, 2, 1],
])('from %i stars, a press on star %i leaves %i', (stars, star, left) => expect(pressStar(stars, star)).toBe(left));

test("the question depends on the rating, and on the question's own condition", () => {
  const questions: FeedbackQuestion[] = [good, late, bad];
  expect([undefined, 0, 1, 2, 3, 4].map((stars) => questionAfter(questions, stars))).toEqual([
    undefined,
    late,
    late,
    bad,
    good,
    good,
  ]);
});

test.each<[string, number, string[], string, FeedbackQuestion, string, string, boolean]>([
  ['two options', 4, ['B', 'A'], '', good, 'positiveRatingDetail', 'B,A,', false],
  ['an own reason', 3, ['A', other], 'Mabait', good, 'positiveRatingOther', `A,${other},Mabait`, true],
  ['a blank reason', 2, [other], '  ', bad, 'negativeRatingDetail', `${other},  `, true],
  ['a text alone', 1, [], 'Late', late, 'negativeRatingOther', 'Late', false],
  ['options that were ticked for another rating', 2, ['A', 'C'], 'Mabait', bad, 'negativeRatingDetail', 'C,', false],
])('the answer of %s', (_, stars, checked, text, question, question_field_name, answer, hasOther) => {
  expect(feedbackAnswer({ stars, checked, text }, question)).toEqual({
    no_of_stars: stars,
    textarea_option_checked: hasOther,
    feedback_entity: [{ question_field_name, answer }],
  });
});

test('a second press takes an option back', () => expect(toggleOption(['A', 'B'], 'A')).toEqual(['B']));
