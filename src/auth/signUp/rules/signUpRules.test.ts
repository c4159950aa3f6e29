import { answersByQuestion, hasAnswer } from './formatAnswers';
import { signUpFormOptions } from './signUpFormOptions';
import { toContactNumber, toSignUpRecord } from './signUpRecord';
import { withStoreFormat } from './storeFormats';

test.each([
  ['918 555 0100', '09185550100'],
  ['0918 555 0100', '09185550100'],
])('the typed digits "%s" become the number %s', (typed, number) => {
  expect(toContactNumber(typed)).toBe(number);
});

test.each([
  [
    { FullName: ' Luz Dela Cruz ', storeName: 'Tindahan ni Luz' },
    { first_name: 'Luz', last_name: 'Dela Cruz', full_name: 'Luz Dela Cruz', customer_name: 'Luz Dela Cruz' },
  ],
  [
    { FirstName: 'Ben', LastName: 'Cruz', Suffix: 'Jr' },
    { first_name: 'Ben', last_name: 'Cruz', full_name: 'Ben Cruz', customer_name: 'Ben Cruz Jr', suffix: 'Jr' },
  ],
  [{ FullName: 'Luz' }, { first_name: 'Luz', last_name: '', customer_name: 'Luz', store_name: '' }],
])('the name of a new owner is split into its parts: %j', (values, record) => {
  expect(toSignUpRecord(values, '09185550100')).toMatchObject({ contact_no: '09185550100', ...record });
});

test('choosing a type of business keeps the other values of the record', () => {
  const bakery = { id: '8', name: 'Bakery', type: 'NORMAL', flow: signUpFormOptions.NORMAL_FLOW, fmcgStoreCategory: 8 };
  expect(withStoreFormat({ store_name: 'Luz', additional_information: '{}' }, bakery)).toEqual({
    store_name: 'Luz',
    additional_information: '{}',
    store_type: 'NORMAL',
    store_format: 'Bakery',
    store_category_id: '8',
  });
});

test('answers are stored under their questions, and removed answers do not count', () => {
  const questions = [
    { id: '2', question: 'Sells?', input_type: 'checkbox' },
    { id: '1', question: 'How many?', input_type: 'radio' },
  ];
  const answers = { 2: ['Food'], 1: '20', 9: 'lost' };
  expect(JSON.stringify(answersByQuestion(answers, questions))).toBe('{"How many?":"20","Sells?":["Food"]}');
  expect([hasAnswer(answers), hasAnswer({ 2: [], 1: '' }), hasAnswer({})]).toEqual([true, false, false]);
});
