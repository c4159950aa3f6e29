import { composeAnswers, drawQuestions, judgeAnswers } from './securityQuestions';

const asked = [
  { id: 7, question: 'First?' },
  { id: 9, question: 'Second?' },
];
const right = asked.map(({ id }) => ({ question_id: id, is_valid: true }));
const oneWrong = [right[0]!, { question_id: '9', is_valid: false }];

test.each([
  ['each answer is right', { data: { list: right } }, asked, 'right'],
  ['an answer is wrong', { data: { list: oneWrong } }, asked, 'wrong'],
  ['the reply lacks one answer', { data: { list: [right[0]!] } }, asked, 'unknown'],
  ['the reply has no answers', { data: {} }, asked, 'unknown'],
  ['the service reports a failure', { success: false, data: { list: right } }, asked, 'unknown'],
  ['the service refuses them in its own words', { success: false }, asked, 'wrong'],
  ['nothing was asked', { data: { list: [] } }, [], 'unknown'],
  ['the number is blocked', { data: { is_mobile_blocked: true, list: right } }, asked, 'blocked'],
])('the answers are right only if the service accepts each of them: %s', (_, reply, questions, result) => {
  expect(judgeAnswers(reply, questions).result).toBe(result);
});

test('the wrong answers are found', () => {
  expect(judgeAnswers({ data: { list: oneWrong } }, asked).wrong).toEqual([asked[1]]);
});

test('every question is sent, answered or not', () => {
  expect(JSON.parse(composeAnswers(asked, { 7: 'a' }))).toEqual([
    { question_id: 7, answer: 'a' },
    { question_id: 9, answer: '' },
  ]);
});

test('two questions are drawn, or the only one', () => {
  const many = [1, 2, 3, 4].map((id) => ({ id, question: `${id}?` }));
  const drawn = drawQuestions(many).map(({ id }) => id);
  expect(new Set(drawn).size).toBe(2);
  expect(drawQuestions(many.slice(0, 1))).toMatchObject(many.slice(0, 1));
});
