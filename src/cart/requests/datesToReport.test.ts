import type { MerchantRecord } from '@/contract/records/merchant';
import { updateDataContext } from '@/goods/state/dataContext';
import { datesToReport, loadDatesToReport } from './datesToReport';

const mockAsk = jest.fn();
jest.mock('@/services/requests/runOperation', () => ({ runOperation: () => mockAsk() }));

const offer = () => updateDataContext({ merchants: [{ id: '1' } as MerchantRecord] });

test('loads the dates of a supplier once, and again after a failure or with the next list of suppliers', async () => {
  const response = [{ date: '2026-05-04' }];
  offer();
  mockAsk.mockRejectedValueOnce(new Error('No answer')).mockResolvedValue({ response });
  await loadDatesToReport('1');
  expect(datesToReport('1')).toEqual([]);
  await Promise.all([loadDatesToReport('1'), loadDatesToReport('1')]);
  await loadDatesToReport('1');
  expect(datesToReport('1')).toEqual(response);
  expect(mockAsk).toHaveBeenCalledTimes(2);
  offer();
  await loadDatesToReport('1');
  expect(mockAsk).toHaveBeenCalledTimes(3);
});
