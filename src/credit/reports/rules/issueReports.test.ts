import type { IssueTypeRecord } from '@/contract/records/credit';
import { isAnswered, noAnswers, orderIssueTypes, reportedDetails, withChosen, withDetail } from './issueReports';

test('types that need all details come first, and the others keep their order', () => {
  const types = ['generic', 'details', 'transactions', 'details'].map((app_screentype, id) => ({ id, app_screentype }));
  expect(orderIssueTypes(types as IssueTypeRecord[]).map(({ id }) => id)).toEqual([1, 3, 0, 2]);
});

test.each([
  ['12.5', '12.5'],
  ['12.', '12.'],
  ['12.5.', '12.5'],
  ['12x', '12'],
])('an amount typed as %s is %s', (typed, amount) => {
  expect(withDetail(noAnswers, 'amount', typed).details.amount).toBe(amount);
});

const details = { amount: '12.5', shipper_name: 'Ben', date: '2027-01-05' };
const chosen = withChosen(withChosen(withChosen(noAnswers, 7, true), 3, true), 7, false);

test.each([
  ['details', { ...noAnswers, details: { ...details, shipper_name: ' ' } }, false],
  ['details', { ...noAnswers, details }, true],
  ['generic', { ...noAnswers, text: ' ' }, false],
  ['transactions', noAnswers, false],
  ['transactions', chosen, true],
  ['something new', noAnswers, true],
])('a form of the kind %s with %j is answered: %s', (form, answers, expected) => {
  expect(isAnswered(form, answers)).toBe(expected);
});

test('the service gets the answers as keys with values', () => {
  const sent = (form: string, answers: typeof noAnswers) => JSON.parse(String(reportedDetails(form, answers)));
  expect(sent('details', { ...noAnswers, details })).toEqual([
    { key: 'amount', value: '12.5' },
    { key: 'shipper_name', value: 'Ben' },
    { key: 'date', value: '2027-01-05' },
  ]);
  expect(sent('transactions', withChosen(chosen, 7, true))).toEqual([{ key: 'transaction_ids', value: '3,7' }]);
  expect(reportedDetails('something new', noAnswers)).toEqual({});
});
