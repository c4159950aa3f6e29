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
  ['nothing is said of one answer', { data: { list: [right[0]!] } }, asked, 'unknown'],
  ['nothing is said of any', { data: {} }, asked, 'unknown'],
  ['the service calls its work failed', { success: false, data: { list: right } }, asked, 'unknown'],
  ['nothing was asked', { data: { list: [] } }, [], 'unknown'],
  ['the number is blocked', { data: { is_mobile_blocked: true, list: right } }, asked, 'blocked'],
])('answers pass only when the service says so of each: %s', (_, reply, questions, result) => {
  expect(judgeAnswers(reply, questions).result).toBe(result);
});

test('the wrong answers are told apart', () => {
  expect(judgeAnswers({ data: { list: oneWrong } }, asked).wrong).toEqual([asked[1]]);
});

test('every question is sent, answered or not', () => {
  expect(JSON.parse(composeAnswers(asked, { 7: 'a' }))).toEqual([
    { question_id: 7, answer: 'a' },
    { question_id: 9, answer: '' },
  ]);
});

test('two of many questions are drawn, and the only one there is', () => {
  const many = [1, 2, 3, 4].map((id) => ({ id, question: `${id}?` }));
  const drawn = drawQuestions(many).map(({ id }) => id);
  expect(new Set(drawn).size).toBe(2);
  expect(drawQuestions(many.slice(0, 1))).toMatchObject(many.slice(0, 1));
});
