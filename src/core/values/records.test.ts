import * as crashReports from '@/platform/vendors/crashReports';
import { getZTDeliveryFee } from './deliveryFee';
import { getDeepCopyOfObject, parseJSONArrayString, parseJSONObjectString } from './json';
import { reduceArrayBykey, removeDuplicatesFromTwoArrays, sortArrayByDescendingOrder } from './lists';
import { resolveProductTag } from './products';
import { isGQLUnAuthenticated, isUnAuthorized, isUnAuthorizedWithoutForbidden } from './statusTests';
import { getEmptyRegisterObject, getRegisterObject } from './storeRegistration';
import { toBoolean } from './typeTests';

test('records by id: the later one stays, and those without an id go', () => {
  const [first, none, last] = [{ id: 'a', n: 1 }, { id: 0 }, { id: 'a', n: 3 }];
  expect(reduceArrayBykey({ array: [first, none, last, {}, { id: ' ' }] })).toEqual({ a: last });
  expect(reduceArrayBykey({ array: 'text' as never })).toEqual({});
  const report = jest.spyOn(crashReports, 'recordError');
  const broken = {
    get id(): string {
      throw new Error('broken');
    },
  };
  expect(reduceArrayBykey({ array: [broken] })).toEqual({});
  expect(report).toHaveBeenCalledTimes(1);
});

test('pages of a list join without repeating an entry', () => {
  const held = [{ id: 1 }, { id: 2 }];
  expect(removeDuplicatesFromTwoArrays(held, [{ id: 2 }, { id: 3 }])).toEqual([{ id: 1 }, { id: 2 }, { id: 3 }]);
  expect(sortArrayByDescendingOrder([{ at: 1 }, { at: 3 }, { at: 2 }], 'at').map(({ at }) => at)).toEqual([3, 2, 1]);
});

test('nulls in a JSON text are left out of its value', () => {
  const text = '{"name":null,"text":"null","count":0,"prices":[null,{"from":null,"to":5},null,[null]]}';
  expect(JSON.stringify(parseJSONObjectString(text))).toBe('{"text":"null","count":0,"prices":[{"to":5},[]]}');
});

test('JSON of the wrong kind reads as nothing', () => {
  expect(['{"a":1}', '[1]', 'x', '', null, { a: 2 }].map((text) => parseJSONObjectString(text))).toEqual([
    { a: 1 },
    {},
    {},
    {},
    {},
    { a: 2 },
  ]);
  expect(['[1]', '{"a":1}', undefined].map((text) => parseJSONArrayString(text))).toEqual([[1], [], []]);
});

test('a copy shares no list or record with the original', () => {
  const day = new Date();
  const original = { list: [{ n: 1 }], day, run: () => 1 };
  const copy = getDeepCopyOfObject(original);
  copy.list[0]!.n = 2;
  expect(original.list[0]!.n).toBe(1);
  expect([copy.day, copy.run]).toEqual([day, original.run]);
});

test.each([
  [
    { skuAvailable: 1, is_new: 1, promoData: { promotion_id: '7', promo_type: 'SPONSORED_PRODUCT', target_value: 5 } },
    'Promo|New|Super_Deals|Sponsored|',
  ],
  [
    { skuAvailable: '1', promoData: { promotion_id: '7', promo_type: 'DYNAMIC_REBATE', target_value: '0' } },
    'Promo|Out of Stock|',
  ],
  [{ skuAvailable: 1, skuHide: '1' }, 'Out of Stock|'],
  [{ skuAvailable: 1 }, ''],
])('the tag of %p is %p', (product, tag) => {
  expect(resolveProductTag(product)).toBe(tag);
});

test('if a form has no address, the registration composes one', () => {
  const form = {
    home_details: '14',
    street: 'Mabini',
    subdivision: 'Villa Luz',
    landmark: 'chapel',
    city: 'Marilao',
    province: 'Bulacan',
  };
  const address = '14, Mabini St. ,Villa Luz, , Marilao, Bulacan (chapel)';
  expect(getRegisterObject(form)).toMatchObject({ address, is_resend: 0, point_x: 0, gstin: '' });
  expect(getRegisterObject({ ...form, address: 'Here' }).address).toBe('Here');
  expect(getRegisterObject({ contact_no: '0917', street: 'Mabini' }, true)).toEqual({
    contact_no: '0917',
    street: 'Mabini',
  });
  expect(getEmptyRegisterObject('0917')).toMatchObject({ contact_no: '0917', point_x: '' });
});

test.each([
  [{ hasExistingOrder: true }, 50],
  [{ hasExistingOrder: true, shippingFeeAlwaysOn: 0 }, 0],
  [{ hasMetMinAmount: true, shippingFeeAlwaysOn: false }, 50],
  [{ hasMetMinAmount: true, isZentaro: true, shippingFeeAlwaysOn: false }, 0],
  [{ isSimplifiedOrderingFlow: true, hasMetMinAmount: true }, 0],
  [{ isSimplifiedOrderingFlow: true, hasExistingOrder: true }, 50],
  [
    {
      isSimplifiedOrderingFlow: true,
      deliveryDates: [
        { date: '1', with_existing_order: true },
        { date: '2', selected: true },
      ],
    },
    50,
  ],
  [{ isSimplifiedOrderingFlow: true, deliveryDates: [{ date: '1', selected: true, with_existing_order: true }] }, 0],
])('delivery with %p costs %p', (order, fee) => {
  expect(getZTDeliveryFee({ ...order, deliveryFee: 50 })).toBe(fee);
});

test('who must sign in again', () => {
  expect([401, 403, '401', { status: 401 }, 402, undefined, {}].map(isUnAuthorized)).toEqual([
    true,
    true,
    true,
    true,
    false,
    false,
    false,
  ]);
  expect([401, 403].map(isUnAuthorizedWithoutForbidden)).toEqual([true, false]);
  expect(
    [[{ code: 'UNAUTHENTICATED' }], [{ extensions: { code: 'UNAUTHENTICATED' } }], [{ code: '400' }], undefined].map(
      (errors) => isGQLUnAuthenticated(errors),
    ),
  ).toEqual([true, true, false, false]);
});

test('flags come in many forms', () => {
  expect([true, 'TRUE', 'true', 1, '1', false, 'FALSE', '0', '', null, undefined].map(toBoolean)).toEqual([
    true,
    true,
    true,
    true,
    true,
    false,
    false,
    false,
    false,
    false,
    false,
  ]);
});
