import { PRODUCT_BRANDS } from '@/contract/offeredBrands';
import { isSurveyDrawn, surveyRecord } from './survey';

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 5) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2027-01-05', 0.34, true],
  ['2027-01-05', 0.35, false],
  ['2027-01-04', 0, false],
  ['', 0, false],
])('asked until %s, with a draw of %d: %s', (lastDay, draw, isDrawn) => {
  expect(isSurveyDrawn(lastDay, draw)).toBe(isDrawn);
});

test('the products of the ticked brands are kept in their order', () => {
  const [, second, third] = PRODUCT_BRANDS;
  expect(surveyRecord([third, second]).productIds).toEqual([
    ...third.relatedMotherProductIds,
    ...second.relatedMotherProductIds,
  ]);
});
