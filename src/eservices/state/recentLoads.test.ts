import { eServiceTypes } from '@/contract/settings';
import { connectSlices } from '@/core/state/connectSlices';
import { read } from '@/core/state/store';
import { getSnackBarPromptObject } from '@/eservices/rules/loadPrompt';
import type { Palette } from '@/ui/theme/palette';
import { eServiceTransactionSlice } from './eServiceTransactionSlice';
import { forgetLoad, getTransactionsByTimestamp, logLoad, updateMultipleTransactions } from './recentLoads';

const serviceName = eServiceTypes.DB_TELCO;
const log = () => read(eServiceTransactionSlice.selectors.transactions);
const pending = (minutes = 0) =>
  getTransactionsByTimestamp({ transactions: log(), serviceName, timestamp: Date.now() + minutes * 60_000 });
const load = (order_id: string, status?: string) =>
  logLoad({ payload: { order_id, sku: 'Data 99' }, phone_number: '9171234567', status });
const prompt = () => getSnackBarPromptObject({ appTheme: {} as Palette, data: log() });

test('a load is logged when it is sent, and stays until its result is known', () => {
  connectSlices(eServiceTransactionSlice);
  load('a');
  load('b');
  load('c');
  expect(pending()).toHaveLength(3);
  expect(pending(31)).toEqual([]);

  forgetLoad('a');
  load('b', 'SUCCESS');
  expect(log().map(({ status, is_seen }) => [status, is_seen])).toEqual([
    ['SUCCESS', true],
    ['PROGRESS', false],
  ]);
  expect(prompt()).not.toHaveProperty('order_id');

  forgetLoad('b');
  expect(prompt()).toMatchObject({ order_id: 'c', description: expect.stringContaining('09171234567') });
  updateMultipleTransactions({
    transactions: log(),
    responseData: [{ transaction_order_id: 'c', transaction_status: 'ORDER_NOT_PROCESSED' }],
  });
  expect(log()).toMatchObject([{ is_seen: false }]);
  expect(prompt()?.standing).toBe('notPaid');
});
