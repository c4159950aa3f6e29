import type { SupplierRecord } from '@/contract/records/supplier';
import { toPaySuppliers } from './paySuppliers';
import { getSectionedList, getSuppliersForCredit } from './supplierSections';

const supplier = (merchant_name: string, is_enabled: boolean, rank?: number) => ({ merchant_name, is_enabled, rank });

test('suppliers are numbered in the order of the service, and those that can be paid come first', () => {
  const list = [supplier('A', true, 3), supplier('B', false, 1), supplier('C', true, 1)];
  const { outboundSuppliers, popularSuppliers, generalPopularSuppliers } = toPaySuppliers({
    merchants: [...list, { ...supplier('D', true), display_name: 'Kanto' }],
    popular: list,
  });
  expect(outboundSuppliers.map(({ id, name }) => [id, name])).toEqual([
    [1, 'A'],
    [2, 'C'],
    [3, 'Kanto'],
  ]);
  expect(popularSuppliers.map(({ id, name }) => [id, name])).toEqual([
    [3, 'C'],
    [1, 'A'],
    [2, 'B'],
  ]);
  expect(generalPopularSuppliers).toEqual([]);
});

test('suppliers that have only a display name are all listed', () => {
  const named = (display_name: string) => ({ display_name, is_enabled: true }) as SupplierRecord;
  const { popularSuppliers, outboundSuppliers } = toPaySuppliers({
    popular: [named('Dagat')],
    merchants: [named('Dagat'), named('Kanto')],
  });
  const names = getSuppliersForCredit(popularSuppliers, outboundSuppliers).map(({ name }) => name);
  expect(names).toEqual(['Dagat', 'Kanto']);
});

test('the search still works if one supplier has no name', () => {
  const { outboundSuppliers: others } = toPaySuppliers({
    merchants: [supplier('Kanto', true), { is_enabled: true } as SupplierRecord],
  });
  const { found } = getSectionedList({ near: [], others, billers: [], searchText: 'kan', areCodesTaken: true });
  expect(found.map(({ name }) => name)).toEqual(['Kanto']);
});
