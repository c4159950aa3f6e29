import { SupplierTypes } from '@/contract/eServices';
import type { PaySupplier } from '@/contract/records/supplier';
import { getSectionedList, getSuppliersForCredit, updateSuppliers } from './supplierSections';

const supplier = (name: string, id: number, rank?: number): PaySupplier => ({
  id,
  name,
  rank,
  merchant_name: name,
  type: SupplierTypes.outbound,
});
const near = [supplier('Corner Store', 1, 2), supplier('Dagat', 2, 1)];
const others = [supplier('Store One', 1), supplier('Corner Store', 2), supplier('bodega', 3)];
const billers = [{ id: 1, name: 'Tala Store', type: SupplierTypes.brivo }];

const all = { near, others, billers: billers as never, searchText: '', areCodesTaken: true };
const shown = (asked: Partial<typeof all>) =>
  getSectionedList({ ...all, ...asked }).sections.map(({ type, data }) => [type, ...data.map(({ name }) => name)]);

test.each([
  [
    'suppliers near the store first, and each supplier once',
    {},
    [
      ['popular', 'Dagat', 'Corner Store'],
      ['outbound', 'bodega', 'Store One'],
      [SupplierTypes.brivo, 'Tala Store'],
    ],
  ],
  [
    'suppliers that match the search, in small or capital letters',
    { searchText: ' STORE' },
    [
      ['popular', 'Corner Store'],
      ['outbound', 'Store One'],
      [SupplierTypes.brivo, 'Tala Store'],
    ],
  ],
  ['billers alone while codes can’t be paid', { areCodesTaken: false }, [[SupplierTypes.brivo, 'Tala Store']]],
  ['nothing where nobody is found', { searchText: 'zzz' }, []],
])('the list of suppliers shows %s', (_, asked, sections) => {
  expect(shown(asked)).toEqual(sections);
});

test('in a picker, two suppliers with the same number get different ids if they are in different sections', () => {
  const ids = updateSuppliers('', near, others).flatMap(({ data }) => data.map(({ sid }) => sid));
  expect(new Set(ids).size).toBe(4);
  expect(updateSuppliers('zzz', near, others)).toEqual([]);
});

test('for store credit, suppliers near the store come first, then the others from A to Z', () => {
  expect(getSuppliersForCredit(near, others).map(({ name }) => name)).toEqual([
    'Corner Store',
    'Dagat',
    'bodega',
    'Store One',
  ]);
});
