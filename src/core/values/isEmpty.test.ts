import { isEmpty } from './isEmpty';

class Parcel {}

test.each([null, undefined, [], {}, '', ' \t\n\u00A0', 0, -1, Number.NEGATIVE_INFINITY, false])(
  '%p holds nothing',
  (value) => {
    expect(isEmpty(value)).toBe(true);
  },
);

test.each([[0], { a: undefined }, 'a', 3, Number.NaN, true, new Date(), new Parcel(), Object.create(null), () => 0])(
  '%p holds something',
  (value) => {
    expect(isEmpty(value)).toBe(false);
  },
);
