import type { TabEntry } from '@/contract/tabs';
import { listTabs } from './listTabs';

const config = (...entries: [name: TabEntry['name'], order: number, priority?: number, visible?: boolean][]) => ({
  bottomTabs: Object.fromEntries(
    entries.map(([name, order, priority = 0, visible = true]) => [name, { name, order, priority, visible }]),
  ),
});

test('tabs are sorted by order, then by priority, then as listed, without the hidden ones', () => {
  const tabs = config(['Account', 2, 1], ['Pay', 2, 0], ['Home', 1], ['Products', 1], ['Express', 0, 0, false]);
  expect(listTabs(tabs)).toEqual(['Home', 'Products', 'Pay', 'Account']);
  expect(listTabs(undefined)).toEqual([]);
});

test('a store that sells e-services first has them first, and no home', () => {
  const tabs = config(['Home', 0], ['Products', 1], ['Services', 2], ['Account', 3]);
  expect(listTabs(tabs, true)).toEqual(['Services', 'Products', 'Account']);
});
